import { type Band, pageBreaks } from './pageBreaks';
import { type PdfPage, type PdfWord, pdfFile } from './pdfFile.web';
import { WRAP_LONG_LINES } from './printStyles';
import { sanitizeHtml } from './sanitizeHtml';

/** A letter-size sheet in CSS pixels and in PDF points, and its printable area. */
const SHEET = { width: 816, height: 1056 };
const MARGIN = 40;
const WIDTH = SHEET.width - 2 * MARGIN;
const HEIGHT = SHEET.height - 2 * MARGIN;
const POINT = 0.75;
const SHARPNESS = 2;

/** Lays the page out in a hidden frame with scripts disabled. */
const layOut = async (html: string) => {
  const frame = document.createElement('iframe');
  frame.setAttribute('sandbox', 'allow-same-origin');
  frame.setAttribute('aria-hidden', 'true');
  frame.style.cssText = `position:fixed;right:200vw;width:${WIDTH}px;height:${HEIGHT}px;border:0`;
  frame.srcdoc = sanitizeHtml(html, WRAP_LONG_LINES);
  const loaded = new Promise(resolve => {
    frame.onload = resolve;
  });
  document.body.append(frame);
  await loaded;
  await frame.contentDocument?.fonts.ready;
  return frame;
};

/** Widens the frame to its content, without moving anything. Returns the factor that fits it onto a sheet. */
const fitToSheet = (frame: HTMLIFrameElement, page: Document) => {
  const { documentElement: root, body } = page;
  root.style.setProperty('width', `${WIDTH}px`, 'important');
  // Paper doesn't scroll.
  for (const element of [root, body, ...body.querySelectorAll<HTMLElement>('*')]) {
    const scrolls =
      element === root || element === body || /auto|scroll/.test(getComputedStyle(element).overflow);
    if (scrolls) element.style.setProperty('overflow', 'visible', 'important');
  }
  const width = Math.max(WIDTH, root.scrollWidth);
  frame.style.width = `${width}px`;
  return WIDTH / width;
};

const wordsOf = (page: Document) => {
  const words: { text: string; box: DOMRect; line: Band }[] = [];
  const texts = page.createTreeWalker(page.body, NodeFilter.SHOW_TEXT);
  for (let node = texts.nextNode(); node; node = texts.nextNode()) {
    const { lineHeight, visibility } = getComputedStyle(node.parentElement!);
    if (visibility !== 'visible') continue;
    for (const { 0: text, index } of (node.textContent ?? '').matchAll(/\S+/g)) {
      const range = page.createRange();
      range.setStart(node, index);
      range.setEnd(node, index + text.length);
      const box = range.getBoundingClientRect();
      // With a tight line height, the boxes of neighbouring lines overlap.
      const inset = Math.max(0, (box.height - (Number.parseFloat(lineHeight) || box.height)) / 2);
      const line = { top: box.top + inset, bottom: box.bottom - inset };
      if (box.width && box.height) words.push({ text, box, line });
    }
  }
  return words;
};

const middleOf = ({ top, bottom }: Band) => (top + bottom) / 2;

const unbreakableParts = (page: Document) =>
  [...page.body.querySelectorAll('*')]
    .filter(element => element.matches('img') || getComputedStyle(element).breakInside.startsWith('avoid'))
    .map(element => element.getBoundingClientRect());

const deflate = async (bytes: Uint8Array<ArrayBuffer>) => {
  const deflated = new Blob([bytes]).stream().pipeThrough(new CompressionStream('deflate'));
  return new Uint8Array(await new Response(deflated).arrayBuffer());
};

const renderBand = async (page: Document, { top, bottom }: Band, scale: number) => {
  const [width, height] = [WIDTH / scale, bottom - top];
  const markup = new XMLSerializer().serializeToString(page.documentElement);
  const picture = new Image();
  picture.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><foreignObject width="${width}" height="${bottom}" y="${-top}">${markup}</foreignObject></svg>`,
  )}`;
  await picture.decode();

  const canvas = new OffscreenCanvas(SHEET.width * SHARPNESS, SHEET.height * SHARPNESS);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The browser provided no canvas context.');
  context.fillStyle = 'white';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.scale(SHARPNESS, SHARPNESS);
  context.drawImage(picture, MARGIN, MARGIN, WIDTH, height * scale);

  const { data } = context.getImageData(0, 0, canvas.width, canvas.height);
  const colors = new Uint8Array((data.length / 4) * 3);
  for (let from = 0, to = 0; from < data.length; from += 4) {
    colors[to++] = data[from];
    colors[to++] = data[from + 1];
    colors[to++] = data[from + 2];
  }
  return { picture: await deflate(colors), pictureWidth: canvas.width, pictureHeight: canvas.height };
};

/** Renders each sheet as an image and puts an invisible text layer over it. */
export const htmlToPdf = async (html: string) => {
  const frame = await layOut(html);
  try {
    const page = frame.contentDocument;
    if (!page) throw new Error('The print frame has no document.');
    const scale = fitToSheet(frame, page);
    const words = wordsOf(page);
    const unbreakable = [...words.map(({ line }) => line), ...unbreakableParts(page)];
    const sheets = pageBreaks(unbreakable, page.documentElement.scrollHeight, HEIGHT / scale);
    const pages: PdfPage[] = [];
    for (const [index, sheet] of sheets.entries()) {
      const nextTop = sheets[index + 1]?.top ?? sheet.bottom;
      const own = words
        .filter(({ line }) => middleOf(line) >= sheet.top && middleOf(line) < nextTop)
        .map(
          ({ text, box }): PdfWord => ({
            text,
            left: (MARGIN + box.left * scale) * POINT,
            bottom: (MARGIN + HEIGHT - (box.bottom - sheet.top) * scale) * POINT,
            width: box.width * scale * POINT,
            height: box.height * scale * POINT,
          }),
        );
      pages.push({ ...(await renderBand(page, sheet, scale)), words: own });
    }
    return await pdfFile(pages, SHEET.width * POINT, SHEET.height * POINT);
  } finally {
    frame.remove();
  }
};
