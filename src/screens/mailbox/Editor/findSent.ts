import { AmwellMessagingModule, withinTime } from '@wren/device';

const LONGEST_LOOK = 10_000;

/** The newest sent messages with this subject. Undefined if the folder can't be read. */
export const findSent = async (subject: string) => {
  try {
    const newest = await withinTime(LONGEST_LOOK, AmwellMessagingModule.getSentFolder(0, 10));
    return newest.filter(entry => entry.subject === subject).map(({ hash }) => hash);
  } catch {
    return undefined;
  }
};
