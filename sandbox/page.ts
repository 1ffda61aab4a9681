/*
 * Renders a complete HTML page with its stylesheet and logo built in, so that a browser needs no
 * further requests for them. The files are read once, when the module loads, by paths relative to
 * the working directory, so a missing one stops the start and an edit shows only after a restart.
 * A practice without a logo gets its name as text.
 */
import { readFileSync } from 'node:fs';
import { html, raw } from 'hono/html';

const style = readFileSync('sandbox/page.css', 'utf8');

const drawing = (name: string) =>
  `data:image/svg+xml;base64,${readFileSync(`pictures/${name}.svg`).toString('base64')}`;

/** The practices that have one of the app's logos. */
const logos: Record<string, string | undefined> = {
  'Kestrel Health': drawing('host/vozuridEdidavWordLogo'),
  'Oriole Urgent Care': drawing('package/drawings/LogoOrioleWithText'),
  'Wren Medical': drawing('report/wren'),
};

/** A page of an external service, in the look of the app. */
export const page = (title: string, content: unknown, practice = 'Kestrel Health') => html`<!doctype html>
  <html lang="en" data-practice="${practice}">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${title}</title>
      <link rel="icon" href="data:," />
      <style>${raw(style)}</style>
    </head>
    <body>
      <header>${logos[practice] ? html`<img alt="${practice}" src="${logos[practice]}" />` : practice}</header>
      <main>
        <h1>${title}</h1>
        ${content}
      </main>
    </body>
  </html>`;
