// Generates the icon font and the images of every size from their SVG sources.
import { createReadStream, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import sharp from 'sharp';
import svg2ttf from 'svg2ttf';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';

process.chdir(join(import.meta.dirname, '..'));

const sourcesIn = folder =>
  readdirSync(folder)
    .filter(file => file.endsWith('.svg'))
    .sort();

const FIRST_CODE = 0xe900;
const FONT = 'icomoon';

const makeFont = async (folder, target) => {
  const icons = sourcesIn(folder).map((file, at) => ({
    file,
    name: basename(file, '.svg'),
    code: FIRST_CODE + at,
  }));
  const stream = new SVGIcons2SVGFontStream({
    fontName: FONT,
    fontHeight: 960,
    normalize: true,
    centerHorizontally: true,
    centerVertically: true,
    log: () => undefined,
  });
  let font = '';
  const done = new Promise((resolve, reject) => {
    stream.on('data', part => {
      font += part;
    });
    stream.on('end', resolve);
    stream.on('error', reject);
  });
  for (const { file, name, code } of icons) {
    const glyph = createReadStream(join(folder, file));
    glyph.metadata = { name, unicode: [String.fromCharCode(code)] };
    stream.write(glyph);
  }
  stream.end();
  await done;
  // A fixed time stamp: the same sources give the same file.
  writeFileSync(`${target}/${FONT}.ttf`, svg2ttf(font, { ts: 0 }).buffer);
  const lines = icons.map(({ name, code }) => `  '${name}': 0x${code.toString(16)},`);
  writeFileSync(
    `${target}/glyphs.generated.ts`,
    `// Written by "npm run pictures" from the drawings in ${folder}.\nexport const glyphs = {\n${lines.join('\n')}\n};\n\nexport type GlyphName = keyof typeof glyphs;\n`,
  );
};

const makePictures = async (folder, target) => {
  await Promise.all(
    sourcesIn(folder).flatMap(file =>
      [1, 2, 3].map(scale => {
        const name = `${basename(file, '.svg')}${scale === 1 ? '' : `@${scale}x`}.png`;
        const drawing = readFileSync(join(folder, file));
        // A blurred image needs full colour depth, or it shows banding.
        const quality = drawing.includes('<feGaussianBlur') ? 100 : 95;
        return sharp(drawing, { density: 72 * scale })
          .png({ compressionLevel: 9, palette: true, quality })
          .toFile(join(target, name));
      }),
    ),
  );
};

const writeIndex = (folder, target) => {
  const lines = sourcesIn(folder).map(file => {
    const name = basename(file, '.svg');
    return `export const ${name} = picture(require('./${name}.png'));`;
  });
  writeFileSync(
    `${target}/index.generated.ts`,
    `// Written by "npm run pictures" from the drawings in ${folder}.\nimport { picture } from '@wren/device';\n\n${lines.join('\n')}\n`,
  );
};

/** The app icons and the splash screen: one size each. */
const makeAppPictures = (folder, target) =>
  Promise.all(
    sourcesIn(folder).map(file =>
      sharp(join(folder, file), { density: 72 })
        .png({ compressionLevel: 9 })
        .toFile(join(target, `${basename(file, '.svg')}.png`)),
    ),
  );

const SHAPES = ['path', 'circle', 'ellipse', 'rect'];

const attributesOf = text =>
  Object.fromEntries(
    [...text.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, name, value]) => [
      name.replace(/-(\w)/g, (_, letter) => letter.toUpperCase()),
      value,
    ]),
  );

/** Parses an SVG into its view box and its shapes, with the attributes they inherit from their groups. */
const readDrawing = (file, text) => {
  const groups = [];
  const parts = [];
  let frame = {};
  for (const [tag, end, name, attributes] of text.matchAll(/<(\/?)(\w+)([^>]*)>/g)) {
    const around = groups.at(-1) ?? {};
    const own = attributesOf(attributes);
    if (name === 'svg') frame = end ? frame : own;
    else if (end) groups.pop();
    else {
      const transform = [around.transform, own.transform].filter(Boolean).join(' ');
      const all = { ...around, ...own, ...(transform && { transform }) };
      if (SHAPES.includes(name)) parts.push([name, all]);
      else if (name === 'g') groups.push(all);
      else throw new Error(`${file}: an SVG may contain only ${SHAPES.join(', ')}, not ${tag}`);
    }
  }
  const { xmlns, width, height, ...rest } = frame;
  return { ...rest, width: Number(width), height: Number(height), parts };
};

/** SVGs that stay vectors: the code gets their shapes, and renders them at any size and in other colours. */
const makeDrawings = (folder, target) => {
  const drawings = sourcesIn(folder).map(file => {
    const drawing = readDrawing(file, readFileSync(join(folder, file), 'utf8'));
    return `  ${basename(file, '.svg')}: ${JSON.stringify(drawing)},`;
  });
  writeFileSync(
    target,
    `// Written by "npm run pictures" from the drawings in ${folder}.\nimport type { DrawingSource } from './Drawing.types';\n\nexport const drawings = {\n${drawings.join('\n')}\n} satisfies Record<string, DrawingSource>;\n`,
  );
};

/** Images for printed pages: inlined into the HTML, which then needs no file. */
const makeMarkup = (folder, target) => {
  const drawings = sourcesIn(folder).map(
    file =>
      `  ${basename(file, '.svg')}: ${JSON.stringify(readFileSync(join(folder, file), 'utf8').trim())},`,
  );
  writeFileSync(
    target,
    `// Written by "npm run pictures" from the drawings in ${folder}.\nexport const logos = {\n${drawings.join('\n')}\n};\n`,
  );
};

makeDrawings('pictures/package/drawings', 'mobile-bridge/src/pictures/drawings.generated.ts');
makeMarkup('pictures/report', 'mobile-bridge/src/documents/logos.generated.ts');
writeIndex('pictures/host', 'src/asset/img');
writeIndex('pictures/kit', 'mobile-ui/src/assets/png');
await Promise.all([
  makeFont('pictures/glyphs', 'src/asset/fonts'),
  makePictures('pictures/host', 'src/asset/img'),
  makePictures('pictures/kit', 'mobile-ui/src/assets/png'),
  makeAppPictures('pictures/app', 'src/asset/app'),
  makePictures('pictures/package/bitmaps', 'mobile-bridge/src/assets/png'),
]);
