import { cleanHtml } from './cleanHtml';

test.each([
  ['One<BR >Two<br />Three', 'One<br/>Two<br/>Three'],
  ['<b>From:</b> Dr. Osei<br><B>sent:</B> today<br><b>Subject:</b> Hi<br><br> Hello', 'Hello'],
  ['<b>From:</b> Dr. Osei\nHello<br>you', '<b>From:</b> Dr. Osei\nHello<br/>you'],
  [' <br> <br>\nHello <br>\n<br> ', 'Hello'],
  [' Hello ', ' Hello '],
  ['<br> <br>', ''],
])('%j becomes %j', (html, tidied) => {
  expect(cleanHtml(html)).toBe(tidied);
});
