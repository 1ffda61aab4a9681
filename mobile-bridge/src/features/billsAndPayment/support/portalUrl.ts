import { settings } from '../../../settings';

/**
 * The practice's portal URL. The tablespace becomes part of the host name, so anything but a plain name gives
 * no URL.
 */
export const portalUrl = (endpoint: string, tablespace?: string | null) => {
  if (!tablespace || !/^[a-z\d-]+$/i.test(tablespace)) return undefined;
  const { productionEndpoint, portalDomain, previewPortal } = settings.billing;
  return endpoint === productionEndpoint
    ? `https://${tablespace}-1.${portalDomain}`
    : `${previewPortal}/${tablespace}/`;
};
