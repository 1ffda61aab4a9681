import { SafeHtml } from '@wren/mobile-ui';
import { text } from '#/storybook/runtime';
import { kitStory } from './kitStory';

const LETTER = `<style>.stopped { text-decoration: line-through }</style><h2>After your visit</h2>
<p>Dear <b>Maria</b>,<br>your blood pressure was <em>slightly</em> raised. Please:</p>
<ol><li>Measure it <u>every morning</u>.</li><li>Take the tablets with water:
<ul><li>one at breakfast</li><li>one at dinner, never both together and never on an empty stomach</li></ul></li></ol>
<p>Take <s>20</s> 10 mg of vitamin B<sub>12</sub> from the 1<sup>st</sup>.<span hidden> Draft.</span></p>
<p class="stopped">Ibuprofen 400 mg</p>
<p><input type="checkbox" checked> Take it with food<br><input type="checkbox"> Stop after a week</p>
<table><tr><th>Test<th>May<th>June<th>Unit<tr><td>White cells<td><td>11.2<td>10<sup>9</sup>/L
<tr><td rowspan="2">Sodium<td>140<td>138<td>mmol/L<tr><td colspan="2">repeated<td></table>
<pre>
Potassium      4.1   mmol/L   3.5 to 5.0   within range
Chloride       101   mmol/L   98 to 107    within range</pre>
<ol start="9"><li>Rest.<li>Come back in a month.</ol>
<blockquote>Can I go swimming?</blockquote>
<p>Yes. Read <a href="https://example.com/pressure">more about it</a>, call <a href="tel:+16025550142">(602) 555-0142</a>
or don't open <a href="javascript:alert(1)">this</a>.</p><hr><script>alert(1)</script><iframe src="https://example.com"></iframe>
<p>Your care team</p>`;

kitStory('SafeHtml', () => <SafeHtml html={text('Markup', LETTER)} />);
