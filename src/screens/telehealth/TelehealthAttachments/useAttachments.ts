import { type AmwellAttachment, AmwellModule, crashLog } from '@wren/device';
import { sendOnce } from '@wren/mobile-ui';
import { useMemo, useState } from 'react';
import { AnalyticEventName } from '#/core/analytics/productEvents';
import { recordTelehealthEvent } from '#/core/telehealth/recordTelehealthEvent';

/** Finished and in-flight uploads, so that a second "Continue" doesn't resend them, also for a patient who has left. */
const uploads = new WeakMap<AmwellAttachment, Promise<void> | 'done'>();

/** The files that the patient shares. `kept` are those of an earlier "Continue" that failed after they had left. */
export const useAttachments = (kept?: AmwellAttachment[]) => {
  // One that was uploaded doesn't show again: by now the patient may prepare another visit.
  const unsent = useMemo(() => kept?.filter(attachment => uploads.get(attachment) !== 'done'), [kept]);
  const [changed, setChanged] = useState<AmwellAttachment[]>();
  const [failed, setFailed] = useState<AmwellAttachment[]>([]);
  const attachments = changed ?? unsent ?? [];

  const upload = async (attachment: AmwellAttachment) => {
    try {
      await sendOnce(attachment, { send: () => AmwellModule.uploadAttachment(attachment) });
      uploads.set(attachment, 'done');
      recordTelehealthEvent(AnalyticEventName.AmwellViewShareDocumentsAttachedDocument);
    } catch (error) {
      uploads.delete(attachment);
      setFailed(others => [...others, attachment]);
      throw error;
    }
  };

  const uploadAll = () => {
    const pending = attachments.filter(attachment => !uploads.has(attachment));
    if (pending.length)
      crashLog.log(`TelehealthAttachments_uploadAttachments() - Uploading ${pending.length} attachment(s)`);
    setFailed([]);
    for (const attachment of pending) uploads.set(attachment, upload(attachment));
    return Promise.all(attachments.map(attachment => uploads.get(attachment)));
  };

  return { attachments, setAttachments: setChanged, failed, uploadAll };
};
