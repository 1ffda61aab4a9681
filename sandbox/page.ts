import { html } from 'hono/html';

/** A phone-sized page of an external service. */
export const page = (title: string, content: unknown, practice = 'Kestrel Health') => html`<!doctype html>
  <html lang="en">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${title}</title>
      <link rel="icon" href="data:," />
      <style>
        * { box-sizing: border-box; }
        body { margin: 0; background: #f3f6f8; color: #1d2b36; font: 16px/1.5 system-ui, sans-serif; }
        header { padding: 20px 24px; background: #0b4f6c; color: #fff; font-weight: 600; }
        main { max-width: 440px; margin: 0 auto; padding: 24px; }
        h1 { margin: 8px 0; font-size: 26px; line-height: 1.25; }
        form { display: grid; gap: 16px; margin: 24px 0; }
        label { display: grid; gap: 6px; font-weight: 600; }
        input, select { width: 100%; min-height: 48px; padding: 10px 12px; border: 1px solid #8295a3; border-radius: 8px; font: inherit; font-weight: 400; }
        button { display: block; width: 100%; min-height: 48px; padding: 11px 16px; border: 0; border-radius: 24px; background: #0b4f6c; color: #fff; font: inherit; font-weight: 600; cursor: pointer; }
        a { color: #0b4f6c; }
        nav { display: grid; gap: 4px; justify-items: center; }
        nav a { min-height: 44px; padding: 10px; }
        :focus-visible { outline: 3px solid #f2a541; outline-offset: 2px; }
        [role='alert'] { margin: 0; padding: 12px; border-radius: 8px; background: #fdecea; color: #8f1d14; }
        [role='alert']:empty { display: none; }
      </style>
    </head>
    <body>
      <header>${practice}</header>
      <main>
        <h1>${title}</h1>
        ${content}
      </main>
    </body>
  </html>`;
