import { htmlFromText, textFromHtml } from './plainText';
import { readHtml } from './readHtml';

const linksIn = (html: string) => readHtml(html).flatMap(({ spans }) => spans.map(span => span.address));

test.each([
  ['<script>steal()</script>Hello', 'Hello'],
  ['<style>p{}</style><iframe src="https://a.b">in</iframe><svg><text>x</text></svg>Hello', 'Hello'],
  ['<script>a<b</script ><p onclick="x()">Hello</p>', 'Hello'],
  ['<img src="https://tracker.example/1.gif" onerror="x()">Hello', 'Hello'],
  ['<custom-tag>Hello</custom-tag> <b>you', 'Hello you'],
  ['<p>One</p>\n  <p> Two\n lines </p><p>&nbsp;</p>', 'One\nTwo lines'],
  ['Dear &amp; &lt;b&gt;friend&lt;/b&gt;<br>Bye', 'Dear & <b>friend</b>\nBye'],
  [
    '<ul><li>Rest</li><li><p>Drink</p></li></ul><ol><li>First<li>Second</ol>',
    '• Rest\n• Drink\n1. First\n2. Second',
  ],
  ['<table><tr><th>Dose</th><td>5 mg</td></tr><tr><td>Daily</td></tr></table>', 'Dose 5 mg\nDaily'],
  ['5 < 6 and <3, a<b>c</b', '5 < 6 and <3, ac'],
  ['<p title="a > b" data-x=\'"\'>Hello</p><!-- <b>no</b> --><!doctype html>', 'Hello'],
  [
    "<p title=it's>It&#146;s &eacute;t&#xE9;, 37&deg; &unknown; &#99999999;</p>",
    'It’s été, 37° &unknown; \uFFFD',
  ],
  ['<title>No</title><SCRIPT>if (a</b) {}</SCRIPT ><svg/>Hello<script>', 'Hello'],
])('%s reads as %j', (html, text) => {
  expect(textFromHtml(html)).toBe(text);
});

test('only links to web pages over a safe line, mails and calls can be pressed', () => {
  const allowed = ['https://example.com/a', 'mailto:care@example.com', 'tel:+15551234567'];
  const refused = [
    'http://example.com',
    'javascript:x()',
    ' java\nscript:x()',
    'data:text/html,x',
    '/settings',
    '',
  ];

  expect(allowed.flatMap(address => linksIn(`<a href="${address}">go</a>`))).toEqual(allowed);
  expect(refused.flatMap(address => linksIn(`<a href="${address}">go</a>`))).toEqual(
    refused.map(() => undefined),
  );
});

test('typed text comes back from markup as it was', () => {
  const typed = 'Is 5 < 6 & "7" > 6?\n<script>alert(1)</script>\n\nThanks';
  expect(textFromHtml(htmlFromText(typed))).toBe(typed);
});

test.each(['<div><b>', '<a href="', '</p><b>', '<', '&#'])('a flood of %s is read in no time', flood => {
  const began = Date.now();
  readHtml(`Hello${flood.repeat(50_000)}`);
  expect(Date.now() - began).toBeLessThan(1000);
});
