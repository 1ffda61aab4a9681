/*
 * Shows a button for each entry in a table of device calls, runs the pressed one and writes its
 * result or failure into one status line. The constants above the table are sample inputs with
 * awkward content, such as long text, markup and punctuation. The URL's parameters shape the page:
 * `provider` replaces it altogether, while `letter` and `service` each add a web frame. The
 * table's functions know nothing of the component, so the PDF preview, which needs its state, has
 * a button of its own.
 */
import {
  alerts,
  biometrics,
  calendar,
  clipboard,
  encryptedStore,
  files,
  keyValueStore,
  links,
  mapApps,
  PdfFrame,
  PinMap,
  permissions,
  pickers,
  position,
  push,
  serverUrl,
  WebFrame,
  type WebFrameHandle,
  webSession,
} from '@wren/device';
import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { settings } from '#/core/settings';

const SECRET = 'Dev::SECRET';
/**
 * Sixteen UTF-16 units repeated 500 times make 8000 units, but 9500 bytes in UTF-8, because "ä"
 * takes two bytes and the pill four. A store that counts or splits by bytes must therefore not
 * assume one byte per character.
 */
const LONG_SECRET = 'täglich 1234 💊 '.repeat(500);
const PLACE = { name: 'Ocotillo Urgent Care', address: '12 Ocotillo Rd, Chandler, AZ' };
const COORDINATE = { latitude: 33.2481, longitude: -111.8412 };
/**
 * A hundredth of a degree of latitude is about 1.1 km, and at this latitude the same step of
 * longitude is about 0.9 km, so the map shows a few streets around the pin.
 */
const REGION = { ...COORDINATE, latitudeDelta: 0.01, longitudeDelta: 0.01 };
const PIN = { coordinate: COORDINATE, picture: require('#/asset/app/favicon.png'), size: 32 };
/**
 * A half-hour visit. Its texts hold commas, a semicolon and a line break, which have to be escaped
 * in iCalendar text.
 */
const VISIT = {
  calendarId: 'file',
  title: 'Dr. Ada Marsh, MD',
  startDate: new Date('2030-01-05T17:00:00Z'),
  endDate: new Date('2030-01-05T17:30:00Z'),
  location: '12 Ocotillo Rd, Chandler; Suite 4',
  notes: 'Cough,\nfever',
};
/**
 * Holds an ordinary link, a `javascript:` link, a remote image and a script. If the script runs,
 * the words "script ran" appear in the frame, so its outcome can be seen without a debugger.
 */
const LETTER = `<p>Dear patient</p><a href="https://clinic.example/">Page</a> <a href="javascript:alert(1)">Trick</a>
  <img src="https://tracker.example/seen.png" alt=""><script>document.body.append('script ran')</script>`;
/**
 * Sixty rows are too many for one printed page, and `break-inside: avoid` asks that none be cut in
 * two. The heading mixes accents, symbols and Chinese characters to show which glyphs the PDF's
 * fonts cover.
 */
const REPORT = `<style>p { break-inside: avoid; font: 16px sans-serif } b { background: #d9ecff }</style>
  <h1>Ünïcode results µ ≥ 5 漢字</h1>${Array.from({ length: 60 }, (_, row) => `<p>Row ${row + 1}: <b>Sodium</b> 140 mmol/L</p>`).join('')}`;
/**
 * Markup in the style of an office program: a namespaced tag, a style sheet inside an HTML
 * comment, table cells left open and a table 1000 pixels wide. The form feed and the double hyphen
 * within a comment are not allowed in XML, so a strict XML parser would reject them. The 120 lines
 * are parted by `<br>` alone at a line height of 1, which leaves no paragraph edge or gap to break
 * a page at.
 */
const OFFICE_LETTER = `<html xmlns:o="urn:office"><style><!-- p { background: url(https://tracker.example/paper.png) } --></style>
  <p>Dear patient<o:p></o:p><!-- a -- b -->\f<img src="https://tracker.example/seen.png" alt=""></p>
  <div style="overflow-x:auto"><table width="1000" border="1"><tr><td>Sodium<td>140<td align="right">Last</table></div>
  <div style="font:16px/1 sans-serif">${Array.from({ length: 120 }, (_, row) => `Line ${row + 1}, typed tightly`).join('<br>')}</div>`;

/**
 * The provider buttons use this to open the same page in a sign-in window, where `?provider` turns
 * it into `Provider`.
 */
const page = (path: string) => `${serverUrl}${path}`;
/**
 * The promise settles when one of the two buttons is pressed. "Ask twice" raises both alerts
 * without waiting for the first, and its result keeps the order of the calls, whichever is
 * answered first: ["First kept","Second deleted"].
 */
const ask = (title: string) =>
  new Promise<string>(resolve =>
    alerts.show(title, 'Two lines\nof text', [
      { text: 'Keep', style: 'cancel', onPress: () => resolve(`${title} kept`) },
      { text: 'Delete', style: 'destructive', onPress: () => resolve(`${title} deleted`) },
    ]),
  );

/**
 * The key is both the button's text and the start of the status line. The functions take no
 * arguments and return a promise whose value must survive `JSON.stringify`; "Read secret" and
 * "Save visit" therefore reduce theirs to a comparison and a type name.
 */
const actions: Record<string, () => Promise<unknown>> = {
  'Ask twice': () => Promise.all([ask('First'), ask('Second')]),
  'Keep secret': () => encryptedStore.set(SECRET, LONG_SECRET),
  'Read secret': async () => (await encryptedStore.get(SECRET)) === LONG_SECRET,
  'Keep setting': () => keyValueStore.set('Dev::SETTING', 'on'),
  Settings: () => keyValueStore.keys(),
  'Open provider': () => webSession.open(Promise.resolve(page('/dev/device?provider'))),
  'Open provider again': () => webSession.reopen(page('/dev/device?provider')),
  'Open portal': () => webSession.showPrivately(page('/dev/device?portal')),
  Biometrics: async () => [await biometrics.kinds(), await biometrics.isEnrolled()],
  Enrol: () => biometrics.enrol('ada@example.com', 'Authenticate'),
  Recognise: () => biometrics.confirm('Authenticate'),
  'Save report': async () => files.view(await files.pdfFromHtml(REPORT, 'HIV 1/2 Ab: Screen')),
  'Save letter': async () => files.view(await files.pdfFromHtml(OFFICE_LETTER, 'Letter')),
  'Save visit': async () => typeof (await calendar.save(VISIT)),
  'Allow position': () => position.requestPermission(),
  Position: () => position.current({ timeout: 5000 }),
  Notifications: () => permissions.notifications(),
  'Allow notifications': () => push.requestPermissions(),
  'Take photo': () => pickers.camera(),
  'Choose photo': () => pickers.library(),
  'Choose document': () => pickers.document(),
  'Read document': async () => files.read((await pickers.document()).uri),
  'Launched by': () => links.initial(),
  'Open map': () => mapApps.openPlace(PLACE),
  Copy: () => clipboard.copy('copied'),
};

/** Also simulates the identity provider's window and its redirect. */
const Provider = () => (
  <View>
    {['?code=1234', '?error=access_denied'].map(answer => (
      <Pressable key={answer} role="button" onPress={() => location.assign(webSession.redirectUri + answer)}>
        <Text>{answer}</Text>
      </Pressable>
    ))}
  </View>
);

/** A button for each device module, with its result. */
export default function DevicePage({ parameters }: { parameters: URLSearchParams }) {
  const [answer, setAnswer] = useState('');
  const [report, setReport] = useState<string>();
  const frame = useRef<WebFrameHandle>(null);
  // This return stands below the hooks because React needs the same hooks in the same order on
  // every render.
  if (parameters.has('provider')) return <Provider />;

  // Shows the name with an ellipsis while the action runs, then for example "Read secret: true".
  // An action that resolves to nothing reads "Copy: undefined". The `await` has to stay inside the
  // `try`, or a rejected promise would pass the `catch` by.
  const run = async (name: string, action: () => Promise<unknown>) => {
    setAnswer(`${name} …`);
    try {
      setAnswer(`${name}: ${JSON.stringify(await action())}`);
    } catch (error) {
      // A device error's code is shorter and steadier than its message, so it goes first; an error
      // without one is shown as text.
      setAnswer(`${name} failed: ${(error as { code?: string }).code ?? error}`);
    }
  };

  // The service frame's script runs on load, when there is a body to append to, and adds the
  // `greeting` passed as a session item, so "hello" in the frame shows that the item arrived. The
  // PDF frame appears once `report` holds an address.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text role="status">{answer}</Text>
      <View style={styles.actions}>
        {Object.entries(actions).map(([name, action]) => (
          <Pressable key={name} role="button" style={styles.action} onPress={() => run(name, action)}>
            <Text>{name}</Text>
          </Pressable>
        ))}
        <Pressable
          role="button"
          style={styles.action}
          onPress={async () => setReport(await files.pdfFromHtml(REPORT, 'Report'))}
        >
          <Text>Show report</Text>
        </Pressable>
      </View>
      <PinMap
        label={`Map of ${PLACE.name}`}
        region={REGION}
        pin={PIN}
        service={settings.maps}
        style={styles.map}
      />
      {parameters.has('letter') && <WebFrame title="Letter" html={LETTER} style={styles.frame} />}
      {parameters.has('service') && (
        <WebFrame
          ref={frame}
          title="Service"
          url={parameters.get('service') ?? ''}
          sessionItems={{ greeting: 'hello' }}
          onMessage={text => setAnswer(`Service says ${text}`)}
          onLoad={() => frame.current?.run('document.body.append(" " + sessionStorage.greeting)')}
          style={styles.frame}
        />
      )}
      {report && <PdfFrame title="Report" address={report} style={styles.report} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  action: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 22,
  },
  map: { height: 172, borderRadius: 16 },
  frame: { height: 120 },
  report: { height: 480 },
});
