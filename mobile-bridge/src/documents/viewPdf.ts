import { files } from '@wren/device';

const pagesInWork = new Set<string>();

/** Opens a page as a PDF. Nothing shows that it is being made, so a second press in that time is ignored. */
export const viewPdf = async (html: string, title: string) => {
  if (pagesInWork.has(html)) return;
  pagesInWork.add(html);
  try {
    await files.view(await files.pdfFromHtml(html, title));
  } finally {
    pagesInWork.delete(html);
  }
};
