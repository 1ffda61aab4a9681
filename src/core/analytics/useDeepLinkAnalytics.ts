/*
 * Counts the links that lead into the app, both the initial one and those that arrive later. They
 * pass through one function, which drops what doesn't parse, logs the host and records an event
 * only if host and path match.
 */
import { appInfo, links } from '@wren/device';
import { useEffect } from 'react';
import { settings } from '#/core/settings';
import { AnalyticEventName, AnalyticSegmentSource, APP_BRAND } from './productEvents';
import { useAnalytics } from './useAnalytics';

const APP_LINK_HOSTS = ['', 'dev.', 'uat.'].map(prefix => prefix + settings.appLinkHost);

/** Tracks the deep links that open the app. */
export const useDeepLinkAnalytics = () => {
  const recordEvent = useAnalytics();

  useEffect(() => {
    const count = (address: string | null) => {
      if (!address || !URL.canParse(address)) return;
      const { host, pathname } = new URL(address);
      // The path isn't logged: it may contain a sign-in code.
      console.log('[DeepLinkAnalytics] Detected URL:', host);
      // The path test is a prefix test, so `/page/appointments/1234` counts too, while
      // `/page/1234` doesn't.
      if (!APP_LINK_HOSTS.includes(host) || !pathname.startsWith('/page/app')) return;
      recordEvent(AnalyticEventName.DynamicLinkClick, {
        source: AnalyticSegmentSource.N_A,
        appBrand: APP_BRAND,
        platform: appInfo.platform,
        app_version: appInfo.version,
      });
    };
    links.initial().then(count, () => undefined);
    return links.subscribe(count);
  }, [recordEvent]);
};
