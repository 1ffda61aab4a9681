import { sanitizeHtml } from './sanitizeHtml';

const LOGO = '<img src="data:image/png;base64,AAAA" alt="Wren">';
const RECEIPT =
  '<style>td > b { color: red }</style><table border="1"><tr><td colspan="2">$5</td></tr></table>';

test.each([
  [LOGO, LOGO],
  [RECEIPT, RECEIPT],
  ['<p>a<o:p>b</o:p><!-- a -- b -->\f&#11;c 💊</p>', '<p>ab  c 💊</p>'],
  ['<style><!-- p { margin: 0 } --></style>', '<style>  p { margin: 0 }  </style>'],
  ['<img srcset="https://t.example/1 1x" src="//t.example/2" onerror="x()">', '<img>'],
  ['<meta http-equiv="refresh" content="0;https://t.example"><embed src="data:,x">a', 'a'],
  ['<iframe srcdoc="x"><b>x</b></iframe><svg><image href="https://t.example"/></svg>a', 'a'],
  ['<form action="https://t.example"><a href="javascript:x()" ping="/">a</a></form>', '<a>a</a>'],
  ["<p title='\"><script>'>&lt;script&gt;</p>", '<p title="&#34;&#62;&#60;script&#62;">&#60;script&#62;</p>'],
  [
    '<select><style><script>x()</script></style>',
    '<select><style>\\3c script>x()\\3c /script></style></select>',
  ],
])('%j becomes %j', (html, cleaned) => {
  expect(sanitizeHtml(html)).toBe(sanitizeHtml('') + cleaned);
});

test('a web font brings in the hosts of its stylesheet and its files, and no script', () => {
  const font = { stylesheet: 'https://css.example/css2?family=DM+Sans&x="', host: 'https://files.example' };
  const html = sanitizeHtml('<script src="https://css.example/x.js"></script>Terms', '', font);
  expect(html).toContain(
    "default-src 'none'; img-src data:; font-src data: https://files.example; style-src 'unsafe-inline' https://css.example\"",
  );
  expect(html).toContain(
    '<link rel="stylesheet" href="https://css.example/css2?family=DM+Sans&#38;x=&#34;">',
  );
  expect(html).not.toContain('x.js');
});
