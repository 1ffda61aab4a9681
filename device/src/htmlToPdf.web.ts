import { type PdfPage, type PdfWord, pdfFile } from './pdfFile.web';
import { toDataAddress } from './toDataAddress.web';

/** A sheet of letter paper, in the browser's points and in the file's, and what of it is drawn on. */
const SHEET = { width: 816, height: 1056 };
const MARGIN = 40;
const WIDTH = SHEET.width - 2 * MARGIN;
const HEIGHT = SHEET.height - 2 * MARGIN;
const POINT = 0.75;
const SHARPNESS = 2;

const POLICY = `<meta http-equiv="Content-Security-Policy" content="default-src 'none'; img-src data:; font-src data:; style-src 'unsafe-inline'">`;

/** A page that is drawn into a picture loads nothing, so its own pictures and fonts are written into it first. */
const withFilesInside = async (html: string) => {
  const addresses = new Set(html.match(/https?:\/\/[^"'()\s<>]+\.(png|jpe?g|gif|svg|woff2?)/gi));
  let whole = html;
  for (const address of addresses) {
    const data = await toDataAddress(address).catch(() => '');
    if (data) whole = whole.replaceAll(address, data);
  }
  return whole;
};

/** Lays the page out in a frame that nobody sees and no script runs in. */
const layOut = async (html: string) => {
  const frame = document.createElement('iframe');
  frame.setAttribute('sandbox', 'allow-same-origin');
  frame.setAttribute('aria-hidden', 'true');
  frame.style.cssText = `position:fixed;left:-${2 * WIDTH}px;width:${WIDTH}px;height:${HEIGHT}px;border:0`;
  frame.srcdoc = `<!DOCTYPE html>${POLICY}${await withFilesInside(html)}`;
  const loaded = new Promise(resolve => {
    frame.onload = resolve;
  });
  document.body.append(frame);
  await loaded;
  await frame.contentDocument?.fonts.ready;
  return frame;
};

const wordsOf = (page: Document) => {
  const words: { text: string; box: DOMRect }[] = [];
  const texts = page.createTreeWalker(page.body, NodeFilter.SHOW_TEXT);
  for (let node = texts.nextNode(); node; node = texts.nextNode()) {
    for (const { 0: text, index } of (node.textContent ?? '').matchAll(/\S+/g)) {
      const range = page.createRange();
      range.setStart(node, index);
      range.setEnd(node, index + text.length);
      const box = range.getBoundingClientRect();
      if (box.width && box.height) words.push({ text, box });
    }
  }
  return words;
};

/** Where pages end: never inside a line of text, nor in a part that wants to stay whole. */
const pageEnds = (page: Document, lines: DOMRect[]) => {
  const whole = [...page.body.querySelectorAll('*')]
    .filter(element => getComputedStyle(element).breakInside.startsWith('avoid'))
    .map(element => element.getBoundingClientRect());
  const unbroken = [...lines, ...whole].filter(({ height }) => height < HEIGHT / 2);
  const bottom = page.documentElement.scrollHeight;
  const ends: number[] = [];
  for (let start = 0; start < bottom; start = ends[ends.length - 1]) {
    let end = start + HEIGHT;
    for (let cut = unbroken.find(isCutBy(end)); cut; cut = unbroken.find(isCutBy(end))) end = cut.top;
    ends.push(Math.min(end, bottom));
  }
  return ends;
};

const isCutBy =
  (height: number) =>
  ({ top, bottom }: DOMRect) =>
    top < height && bottom > height;

const deflate = async (bytes: Uint8Array<ArrayBuffer>) => {
  const deflated = new Blob([bytes]).stream().pipeThrough(new CompressionStream('deflate'));
  return new Uint8Array(await new Response(deflated).arrayBuffer());
};

const drawPart = async (page: Document, start: number, end: number) => {
  const markup = new XMLSerializer().serializeToString(page.documentElement);
  const picture = new Image();
  picture.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${end - start}"><foreignObject width="${WIDTH}" height="${end}" y="-${start}">${markup}</foreignObject></svg>`,
  )}`;
  await picture.decode();

  const canvas = new OffscreenCanvas(SHEET.width * SHARPNESS, SHEET.height * SHARPNESS);
  const brush = canvas.getContext('2d');
  if (!brush) throw new Error('The browser can draw no picture.');
  brush.fillStyle = 'white';
  brush.fillRect(0, 0, canvas.width, canvas.height);
  brush.scale(SHARPNESS, SHARPNESS);
  brush.drawImage(picture, MARGIN, MARGIN, WIDTH, end - start);

  const { data } = brush.getImageData(0, 0, canvas.width, canvas.height);
  const colors = new Uint8Array((data.length / 4) * 3);
  for (let from = 0, to = 0; from < data.length; from += 4) {
    colors[to++] = data[from];
    colors[to++] = data[from + 1];
    colors[to++] = data[from + 2];
  }
  return { picture: await deflate(colors), pictureWidth: canvas.width, pictureHeight: canvas.height };
};

/** Draws the page as the browser shows it, sheet by sheet, and lays its words over the picture. */
export const htmlToPdf = async (html: string) => {
  const frame = await layOut(html);
  try {
    const page = frame.contentDocument;
    if (!page) throw new Error('The browser laid out no page.');
    const words = wordsOf(page);
    const ends = pageEnds(
      page,
      words.map(({ box }) => box),
    );
    const pages: PdfPage[] = [];
    for (const [index, end] of ends.entries()) {
      const start = ends[index - 1] ?? 0;
      const own = words
        .filter(({ box }) => box.top >= start && box.top < end)
        .map(
          ({ text, box }): PdfWord => ({
            text,
            left: (MARGIN + box.left) * POINT,
            bottom: (MARGIN + HEIGHT - (box.bottom - start)) * POINT,
            width: box.width * POINT,
            height: box.height * POINT,
          }),
        );
      pages.push({ ...(await drawPart(page, start, end)), words: own });
    }
    return await pdfFile(pages, SHEET.width * POINT, SHEET.height * POINT);
  } finally {
    frame.remove();
  }
};
