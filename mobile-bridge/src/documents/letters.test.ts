import { letterAsHtml, removeHtmlSignatureImgTag } from './letters';

const shortened = (html: string) => html.replace(/<img id='letterhead'[^>]*>/, '[letterhead]');

test.each([
  ['the signature goes', '<img a></img>Dear<img b> </img>Yours', '[letterhead]</img>DearYours'],
  [
    'text before a later closing tag stays',
    '<img a><img b/>Take 10 mg<img c></img>',
    '[letterhead]<img b/>Take 10 mg<img c></img>',
  ],
  ['one image loses nothing else', 'A<img a>B</img>', 'A[letterhead]B</img>'],
  [
    'every bullet is repaired, without an image too',
    '\u00e2\u0080\u00a2a\u00e2\u0080\u00a2b',
    '&#8226;a&#8226;b',
  ],
])('%s', (_, html, expected) => {
  const encoded = html.replaceAll('<', '&lt;').replaceAll('>', '&gt;');
  expect(shortened(removeHtmlSignatureImgTag(letterAsHtml({ html: encoded })))).toBe(expected);
});

test('the letterhead has a width, and the height that goes with it', () => {
  const [, size] = letterAsHtml({ html: '&lt;img height="0"&gt;' }).match(/svg%3E' (.*)\/>$/) ?? [];
  expect(size).toBe("border='0' width='374'");
});

test('plain text keeps its lines, and the words after a "<"', () => {
  expect(letterAsHtml({ html: '', letterText: 'Keep LDL &lt;below 100\nRest' })).toBe(
    'Keep LDL &lt;below 100<br>Rest',
  );
});
