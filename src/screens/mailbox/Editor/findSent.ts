import { AmwellMessagingModule } from '@wren/device';

/** The newest sent messages with this subject. */
export const findSent = async (subject: string) => {
  const newest = await AmwellMessagingModule.getSentFolder(0, 10);
  return newest.filter(entry => entry.subject === subject).map(({ hash }) => hash);
};
