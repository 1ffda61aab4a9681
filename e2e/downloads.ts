import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { press } from './world';

/** Presses the button, and resolves with the file that the browser then downloads. */
export const pressForFile = async (page: Page, name: string | RegExp) => {
  const [download] = await Promise.all([page.waitForEvent('download'), press(page, name)]);
  return { name: download.suggestedFilename(), content: await readFile(await download.path(), 'latin1') };
};

/** The words of a PDF that the browser made from HTML. */
export const textOfPdf = (content: string) =>
  [...content.matchAll(/ Tm <(\w+)>/g)]
    .map(([, codes]) => Buffer.from(codes, 'hex').swap16().toString('utf16le'))
    .join(' ');
