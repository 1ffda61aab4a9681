import type { AmwellAttachment } from '@wren/device';

const MAX_BYTES = 20_000_000;

/** Why a file can't join the list, as the key of its toast. */
export const refusalOf = ({ fileName, size }: AmwellAttachment, attached: AmwellAttachment[]) => {
  if (attached.some(other => other.fileName === fileName)) return 'toast.duplicateFile';
  if (!(size > 0 && size <= MAX_BYTES)) return 'toast.fileTooBig';
};

/** A long name keeps its beginning and its extension. */
export const getFormattedFilename = (fileName: string, pixelRatio: number) => {
  const limit = pixelRatio < 3 ? 20 : 25;
  if (fileName.length <= limit) return fileName;
  return `${fileName.slice(0, limit)}...${fileName.match(/\.([^.]*)$/)?.[1] ?? ''}`;
};
