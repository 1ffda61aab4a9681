import { files } from '@wren/device';

const ENDINGS: Record<string, string> = {
  'text/plain': 'txt',
  'image/png': 'png',
  'image/jpg': 'jpg',
  'image/jpeg': 'jpg',
  'image/gif': 'gif',
  'application/pdf': 'pdf',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document': 'docx',
  'application/msword': 'doc',
};

/**
 * Saves a data URI as a file and opens it. With `open` false it returns the file's URI instead. On a failure
 * it calls `onError` and returns undefined.
 */
export const openFileViewer = async (
  displayName: string,
  dataUrl: string,
  onError: (error: unknown) => void,
  open = true,
) => {
  try {
    const [about, content] = dataUrl.split(',');
    const [type] = about.replace('data:', '').split(';');
    const file = await files.write(displayName, ENDINGS[type] ?? 'txt', content);
    if (!open) return file;
    await files.view(file);
  } catch (error) {
    console.log('Error opening PDF file', error);
    onError(error);
  }
};
