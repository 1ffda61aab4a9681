import { AmwellModule, crashLog } from '@wren/device';

/** Not in the visit's turn: the next steps don't wait for the consents. */
export const sendConsents = () => {
  AmwellModule.setShareHealthSummary(true).catch(crashLog.recordError);
  AmwellModule.acceptNoticeOfPrivacyPractices().catch(crashLog.recordError);
};
