import { SafeHtml } from '@wren/mobile-ui';
import { text } from '../../runtime';
import { kitStory } from './kitStory';

const LETTER = `<h2>After your visit</h2>
<p>Dear <b>Maria</b>,<br>your blood pressure was <em>slightly</em> raised. Please:</p>
<ol><li>Measure it <u>every morning</u>.</li><li>Take the tablets with water:
<ul><li>one at breakfast</li><li>one at dinner, never both together and never on an empty stomach</li></ul></li></ol>
<blockquote>Can I go swimming?</blockquote>
<p>Yes. Read <a href="https://example.com/pressure">more about it</a>, call <a href="tel:+16025550142">(602) 555-0142</a>
or don't open <a href="javascript:alert(1)">this</a>.</p><hr><script>alert(1)</script><iframe src="https://example.com"></iframe>
<p>Your care team</p>`;

kitStory('SafeHtml', () => <SafeHtml html={text('Markup', LETTER)} />);
