import { files, userState } from '@wren/device';

/** Of one patient: a page that waits to be seen is dropped when its patient leaves. */
const pagesInWork = userState(() => new Set<string>());

/** Opens a page as a PDF. Nothing shows that it is being made, so a second press in that time is ignored. */
export const viewPdf = async (html: string, title: string) => {
  const pages = pagesInWork();
  if (pages.has(html)) return;
  pages.add(html);
  try {
    await files.view(await files.pdfFromHtml(html, title));
  } finally {
    pages.delete(html);
  }
};
