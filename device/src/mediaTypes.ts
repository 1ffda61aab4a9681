/**
 * Translates between file endings and media types with one table. Its order matters for the way
 * back, where the first match wins: "image/jpeg" gives "jpg" because that stands before "jpeg".
 */
const MEDIA_TYPES = new Map(
  Object.entries({
    pdf: 'application/pdf',
    png: 'image/png',
    jpg: 'image/jpeg',
    jpeg: 'image/jpeg',
    gif: 'image/gif',
    heic: 'image/heic',
    heif: 'image/heif',
    webp: 'image/webp',
    tif: 'image/tiff',
    tiff: 'image/tiff',
    mp4: 'video/mp4',
    mov: 'video/quicktime',
    mp3: 'audio/mpeg',
    m4a: 'audio/mp4',
    csv: 'text/csv',
    rtf: 'application/rtf',
    xls: 'application/vnd.ms-excel',
    xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
    doc: 'application/msword',
    docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
    txt: 'text/plain',
  }),
);

const endingIn = (fileName: string) => fileName.match(/\.(\w+)$/)?.[1].toLowerCase() ?? '';

export const mediaTypeOf = (fileName: string) =>
  MEDIA_TYPES.get(endingIn(fileName)) ?? 'application/octet-stream';

/** The extension for a file whose name may lack it: "txt" for "scan" of the type "text/plain; charset=utf-8". */
export const fileEndingOf = (name: string, mediaType: string) => {
  // Empty for "Letter of Dr. Raman", since a space follows the dot.
  const own = endingIn(name);
  if (MEDIA_TYPES.has(own)) return own;
  const [type] = mediaType.toLowerCase().split(/\s*;/);
  const usual = [...MEDIA_TYPES].find(([, known]) => known === type)?.[0];
  // An unknown ending yields to a known type: "Report.v2" as a PDF gives "pdf". If the type is
  // unknown too, the own ending stays, and only without one does the subtype serve, as in "zip"
  // for "application/zip".
  return usual ?? (own || type.split('/')[1] || '');
};
