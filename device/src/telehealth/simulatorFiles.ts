import { files } from '../files';
import { mediaTypeOf } from '../mediaTypes';
import { telehealthError } from './errors';
import type { AmwellAttachment } from './records.types';
import type { SimulatorFile } from './transport.types';

const read = async (uri: string): Promise<SimulatorFile> => {
  try {
    // On iOS the vendor's SDK is given bare paths.
    const base64Data = await files.readBase64(uri.startsWith('/') ? `file://${uri}` : uri);
    const name = uri.slice(uri.lastIndexOf('/') + 1);
    return { name, mimeType: mediaTypeOf(name), base64Data };
  } catch {
    throw telehealthError('FILE_UNREADABLE', 'The file couldn’t be read. Please attach it again.');
  }
};

/** The arguments of an operation as the simulator takes them. */
export const withFileContents = async (operation: string, args: unknown[]) => {
  if (operation === 'uploadAttachment') {
    const { uri, fileName, type } = args[0] as AmwellAttachment;
    return [{ ...(await read(uri)), name: fileName, mimeType: type }];
  }
  const attachmentUri = (operation === 'sendMessage' || operation === 'sendReply') && args.at(-1);
  return attachmentUri ? [...args.slice(0, -1), await read(attachmentUri as string)] : args;
};
