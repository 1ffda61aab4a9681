/*
 * Compares the installed version with the published ones and shows an update dialog when one is
 * due. The query's response triggers an effect that passes it to `offer`, where a mandatory update
 * takes precedence over a suggested one. A ref holds the version last offered, so a repeated
 * response stays silent while the caller is mounted. In developer mode nothing is offered.
 */
import { appInfo, interactionAnalytics } from '@wren/device';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Dialog } from '#/components/dialog';
import { AnalyticsEvent, AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import { DEV_MODE } from '#/core/constants';
import { useDialog } from '#/core/dialogs';
import type { GetAppVersionQuery } from '#/core/graphql/host.generated';
import { isIos } from '#/core/platform';
import { useQueryAppVersion } from '#/core/prompts/useQueryAppVersion';
import { isMandatoryUpdate, isSuggestedUpdate } from '#/core/prompts/versions';
import { settings } from '#/core/settings';
import { openLink } from '#/core/support/openLink';

const reportPress = pressReporter(AnalyticsUserFlow.APP_UPDATE, AnalyticsSource.MODAL_APP_UPDATE);

/**
 * The response without null or undefined, so `offer` doesn't have to handle a missing one.
 */
type Versions = NonNullable<GetAppVersionQuery['appVersion']>;

const openStore = () => {
  reportPress('Update now');
  return openLink(isIos ? settings.stores.apple : settings.stores.google);
};

/** Offers the store page when a newer version is out. A mandatory update can't be dismissed. */
export const useAppUpdate = () => {
  const { t } = useTranslation('hook-useAppUpdate');
  const { showDialog, hideCurrentDialog } = useDialog();
  const appVersion = useQueryAppVersion().data?.appVersion;
  const offeredVersion = useRef<string>(undefined);

  const offer = useEffectEvent((versions: Versions) => {
    const isMandatory = isMandatoryUpdate(versions.mandatoryVersion, appInfo.version);
    if (!isMandatory && !isSuggestedUpdate(versions.suggestedVersion, appInfo.version)) return;

    // A null version becomes undefined, which equals the ref's initial value, so it opens no
    // dialog at the start. Once 5.2.0 has been offered, another response with 5.2.0 stops at the
    // check below, while 5.3.0 gets a new dialog.
    const newest = (isMandatory ? versions.mandatoryVersion : versions.suggestedVersion) ?? undefined;
    // Signing out clears the cache, so the same response arrives again.
    if (newest === offeredVersion.current) return;
    offeredVersion.current = newest;

    void interactionAnalytics.logEvent(AnalyticsEvent.APP_MODAL_VIEW, {
      user_flow: AnalyticsUserFlow.APP_UPDATE,
      modal_name: AnalyticsSource.MODAL_APP_UPDATE,
      modal_title: 'Update available',
      modal_subtitle: 'Download the latest version',
    });
    // May be null or blank. Text of only spaces trims to an empty string, and `||` then picks the
    // translated subtitle.
    const description = isMandatory ? versions.mandatoryDescription : versions.suggestedDescription;
    // A mandatory update is kept open in three places: the option for `showDialog`, the dialog's
    // own prop and the absent cancel button. Change them together, or a patient could get past it.
    // Spreading `false` adds nothing, which is how the optional props drop out.
    showDialog({
      ...(isMandatory && { dismissable: false }),
      content: (
        <Dialog
          title={t('dialog.appUpdate.title')}
          subTitle={description?.trim() || t('dialog.appUpdate.subtitle')}
          confirmLabel={t('dialog.appUpdate.confirm')}
          onConfirm={openStore}
          dismissable={!isMandatory}
          {...(!isMandatory && {
            cancelLabel: t('dialog.appUpdate.cancel'),
            onCancel: hideCurrentDialog,
          })}
        />
      ),
    });
  });

  // Runs when the response changes, not on each render; `offer` is an effect event and so doesn't
  // belong in the dependencies.
  useEffect(() => {
    if (appVersion && !DEV_MODE) offer(appVersion);
  }, [appVersion]);
};
