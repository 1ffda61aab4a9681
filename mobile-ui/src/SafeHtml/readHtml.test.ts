import { decodeEntities, htmlFromText, textFromHtml } from '.';
import { readHtml } from './readHtml';

const linksIn = (html: string) =>
  readHtml(html).flatMap(block => ('spans' in block ? block.spans.map(span => span.address) : []));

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
  ['<table><tr><th>Dose</th><td>5 mg</td></tr><tr><td>Daily</td></tr></table>', 'Dose | 5 mg\nDaily'],
  ['5 < 6 and <3, a<b>c</b', '5 < 6 and <3, ac'],
  ['<p title="a > b" data-x=\'"\'>Hello</p><!-- <b>no</b> --><!doctype html>', 'Hello'],
  [
    "<p title=it's>It&#146;s &eacute;t&#xE9;, 37&deg; &unknown; &#99999999;</p>",
    'It’s été, 37° &unknown; \uFFFD',
  ],
  ['<title>No</title><SCRIPT>if (a</b) {}</SCRIPT ><svg/>Hello<script>', 'Hello'],
])('%s is parsed as %j', (html, text) => {
  expect(textFromHtml(html)).toBe(text);
});

test.each([
  ['4.5 × 10<sup>9</sup>/L, 10<sup>&minus;3 </sup>g', '4.5 × 10⁹/L, 10⁻³ g'],
  ['10<span style="VERTICAL-ALIGN: super">6</span>, 2<sup>1.5</sup>, 5<sup>g</sup>', '10⁶, 2^(1.5), 5^g'],
  ['B<sub>12</sub> on the 1<sup>st</sup>', 'B₁₂ on the 1st'],
  ['Take <s>20 </s>10 mg', 'Take [crossed out: 20] 10 mg'],
  ['<p style="text-decoration: line-through">20 <i></i>mg</p>10 mg', '[crossed out: 20 mg]\n10 mg'],
  ['<ol start="4"><li>Four<li value="9"><b>Nine<li>Ten</ol>', '4. Four\n9. Nine\n10. Ten'],
  ['<ol reversed type="I"><li>Two<li><ol type="a" start="27"><li>One</ol></ol>', 'II. Two\nI.\naa. One'],
  ['<pre>\r\nNa   140\r\n  K  4.1</pre>Next  line', 'Na   140\n  K  4.1\nNext line'],
  ['A<p hidden>1</p><span style="color:red; DISPLAY : none !important">2<b>3</b></span>B', 'AB'],
  ['<center>1</center>2<aside>3</aside>4<x-row style="display:block">5</x-row>6', '1\n2\n3\n4\n5\n6'],
  ['&Sigma; &rArr; &frac12; &constructor;', 'Σ ⇒ ½ &constructor;'],
  [`${'<font>'.repeat(2000)}5 mg<script>x</script>`, '5 mg'],
  [`5 mg<div hidden>${'<b>'.repeat(2000)}secret`, '5 mg'],
])('clinical text keeps its meaning (%#)', (html, text) => {
  expect(textFromHtml(html)).toBe(text);
});

const DOSES = '<p class="dose old">20 mg</p><p class="dose">10 mg</p>';

test.each([
  ['.old{text-decoration:line-through}', '[crossed out: 20 mg]\n10 mg'],
  ['<!-- p.x, P.old { DISPLAY: none !important } -->', '10 mg'],
  ['/* a */ @import "b.css"; .now .old {display:none}', '10 mg'],
  ['p.old{display:none} .old,p{display:block}', '10 mg'],
  ['@media print{.old{display:none}} p:hover,.old+p,.later .old{display:none}', '20 mg\n10 mg'],
])('a letter’s own style %s keeps its meaning', (css, text) => {
  expect(textFromHtml(`<div class="now">${DOSES}</div><style>${css}</style>`)).toBe(text);
});

test.each([
  ['for a printer', '<style media="print">.old{display:none}</style>'],
  ['in a comment', '<!--[if mso]><style>.old{display:none}</style><![endif]-->'],
])('a style sheet %s hides nothing', (_, styles) => {
  expect(textFromHtml(styles + DOSES)).toBe('20 mg\n10 mg');
});

test('a filled-in form shows what was ticked and typed', () => {
  const form = `<label><input type=checkbox checked>Aspirin</label> <input type="CHECKBOX"> Latex
    <input type=radio checked>Yes <input type=radio>No <input value="5 mg"><input type=hidden value=7>`;
  expect(textFromHtml(form)).toBe('☑ Aspirin ☐ Latex ◉ Yes ○ No 5 mg');
});

test('a small table can’t span itself into a million cells', () => {
  const rows = '<tr><td rowspan=1000 colspan=50>5 mg'.repeat(400);
  const [table] = readHtml(`<table>${rows}</table>`);
  const cells = table.kind === 'table' ? table.rows.flat() : [];
  expect(cells.filter(({ blocks }) => blocks.length)).toHaveLength(400);
  expect(cells.length).toBeLessThan(1000);
  expect(Math.max(...cells.map(({ columnSpan }) => columnSpan))).toBeLessThanOrEqual(100);
});

test.each([
  ['an empty cell', '<tr><td>Na<td><td>140', 'Na |  | 140'],
  ['an invisible cell', '<tr><td>Na<td style="visibility:hidden">1<td>140', 'Na |  | 140'],
  ['a cell over two columns', '<tr><td colspan="2">Na<td>140', 'Na |  | 140'],
  [
    'a cell over two rows',
    '<tr><td rowspan="2">Na<td>140<tr><td>138<tr><td>K<td>4',
    'Na | 140\n| 138\nK | 4',
  ],
  ['tags left open', '<tr><td><s>20<td><p>10<tr><td>a<th>b', '[crossed out: 20] | 10\na | b'],
  [
    'a struck row',
    '<tr style="text-decoration:line-through"><td>a<td>b',
    '[crossed out: a] | [crossed out: b]',
  ],
  ['a caption and a form', '<caption>Labs</caption><form><tr><td>a<td>b</tr></form>', 'Labs\na | b'],
  [
    'a table in a layout table',
    '<tr><td><p>Hi</p><table><tr><td>a<td>b</table><tr><td>Bye',
    'Hi\na | b\nBye',
  ],
])('values stay in their columns with %s', (_, rows, text) => {
  expect(textFromHtml(`<table>${rows}</table>`)).toBe(text);
});

test('plain text is decoded once, and only complete entities are', () => {
  expect(decodeEntities('<b> &amp;lt; &#8805; labs&notes')).toBe('<b> &lt; ≥ labs&notes');
});

test('only https, mailto and tel links are pressable', () => {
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

test('plain text survives a round trip through HTML', () => {
  const typed = 'Is 5 < 6 & "7" > 6?\n<script>alert(1)</script>\n\nThanks';
  expect(textFromHtml(htmlFromText(typed))).toBe(typed);
});

test.each(['<div><b>', '<a href="', '</p><b>', '<', '&#', '<style>/*'])(
  'a flood of %s is parsed quickly',
  flood => {
    const before = process.cpuUsage();
    readHtml(`Hello${flood.repeat(50_000)}`);
    // Processor time, since the machine may be busy. Generous: it only needs to catch worse-than-linear parsing.
    expect(process.cpuUsage(before).user / 1000).toBeLessThan(5000);
  },
);
