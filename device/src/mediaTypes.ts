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

export const mediaTypeOf = (fileName: string) =>
  MEDIA_TYPES.get(fileName.slice(fileName.lastIndexOf('.') + 1).toLowerCase()) ?? 'application/octet-stream';

/** The usual extension of a media type: "txt" for "text/plain; charset=utf-8". */
export const fileEndingOf = (mediaType: string) => {
  const [type] = mediaType.toLowerCase().split(/\s*;/);
  return [...MEDIA_TYPES].find(([, known]) => known === type)?.[0] ?? type.split('/')[1] ?? '';
};
