/*
 * Prepares arguments for the simulator, which can't open a URI of the device: `read` loads the
 * file as base64, and a failure becomes an error with a message for the patient. Other operations
 * keep their arguments as they are.
 */
import { files } from '../files';
import { telehealthError } from './errors';
import type { AmwellAttachment } from './records.types';
import type { SimulatorFile } from './transport.types';

const read = async (uri: string): Promise<SimulatorFile> => {
  try {
    const { name, type, base64 } = await files.read(uri);
    return { name, mimeType: type, base64Data: base64 };
  } catch {
    throw telehealthError('FILE_UNREADABLE', 'The file couldn’t be read. Please attach it again.');
  }
};

/** Converts an operation's arguments for the simulator, replacing file URIs with their content. */
export const withFileContents = async (operation: string, args: unknown[]) => {
  if (operation === 'uploadAttachment') {
    const { uri, fileName, type } = args[0] as AmwellAttachment;
    // The attachment's own name and type replace those that `read` found.
    return [{ ...(await read(uri)), name: fileName, mimeType: type }];
  }
  // The URI comes last in both operations; a falsy last argument means no attachment.
  const attachmentUri = (operation === 'sendMessage' || operation === 'sendReply') && args.at(-1);
  return attachmentUri ? [...args.slice(0, -1), await read(attachmentUri as string)] : args;
};
