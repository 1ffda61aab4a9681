import type { AmwellAttachment } from '@wren/device';

const MAX_BYTES = 20_000_000;

/** The toast key for why a file can't be attached, if it can't. */
export const refusalOf = ({ fileName, size }: AmwellAttachment, attached: AmwellAttachment[]) => {
  if (attached.some(other => other.fileName === fileName)) return 'toast.duplicateFile';
  if (!(size > 0 && size <= MAX_BYTES)) return 'toast.fileTooBig';
};

/** Truncates a long name, keeping its start and its extension. */
export const getFormattedFilename = (fileName: string, pixelRatio: number) => {
  const limit = pixelRatio < 3 ? 20 : 25;
  if (fileName.length <= limit) return fileName;
  return `${fileName.slice(0, limit)}...${fileName.match(/\.([^.]*)$/)?.[1] ?? ''}`;
};
