/*
 * Runs the device modules against mocked Expo packages and checks how their answers become the
 * values, error codes and calls that the app relies on. Simple mappings are rows of one table;
 * behaviour that needs several calls, a listener or kept state has its own test. The file system
 * is faked in memory, and its set of kept addresses is shared by the tests here.
 */
import * as Calendar from 'expo-calendar';
import * as DocumentPicker from 'expo-document-picker';
import * as ImagePicker from 'expo-image-picker';
import * as IntentLauncher from 'expo-intent-launcher';
import * as LocalAuthentication from 'expo-local-authentication';
import * as Localization from 'expo-localization';
import * as Location from 'expo-location';
import * as Notifications from 'expo-notifications';
import * as Print from 'expo-print';
import * as Tracking from 'expo-tracking-transparency';
import * as WebBrowser from 'expo-web-browser';
import { Alert, Linking, Platform } from 'react-native';
import {
  biometrics,
  calendar,
  crashLog,
  files,
  interactionAnalytics,
  links,
  localization,
  mail,
  mapApps,
  permissions,
  pickers,
  position,
  push,
  webSession,
} from '.';

/** Each mocked package returns what the case says; the test checks how the app maps it. */
jest.mock('expo-calendar', () => ({
  getCalendarPermissions: jest.fn(),
  requestCalendarPermissions: jest.fn(),
}));
jest.mock('expo-document-picker');
// A file exists here when its address is in a set, and its content is derived from that address,
// so an assertion on the bytes shows which file was read.
jest.mock('expo-file-system', () => {
  const mockKept = new Set<string>();
  class Entry {
    uri: string;
    constructor(...parts: (string | Entry)[]) {
      this.uri = parts.map(part => (typeof part === 'string' ? part : part.uri)).join('/');
    }
    get exists() {
      // The prefix match makes a directory exist as soon as anything kept lies beneath it.
      return [...mockKept].some(uri => uri.startsWith(this.uri));
    }
    create() {
      mockKept.add(this.uri);
    }
    get name() {
      return this.uri.split('/').at(-1);
    }
    /**
     * Contents aren't stored, so writing and moving have nothing to do; a move leaves the URI as
     * it was.
     */
    write() {}
    move() {}
    bytes = async () => Buffer.from(`bytes of ${this.uri}`);
    base64 = async () => (await this.bytes()).toString('base64');
    delete() {
      // Deleting a directory drops everything beneath it too. A Set may lose elements while it is
      // being iterated over.
      for (const uri of mockKept) if (uri.startsWith(this.uri)) mockKept.delete(uri);
    }
  }
  return { Directory: Entry, File: Entry, Paths: { cache: 'file:///cache' }, mockKept };
});
jest.mock('expo-image-picker');
jest.mock('expo-intent-launcher');
jest.mock('expo-local-authentication');
jest.mock('expo-localization');
jest.mock('expo-location');
// With a factory only these functions exist, so another one that the push or permission code
// starts to call has to be added here.
jest.mock('expo-notifications', () => ({
  getPermissionsAsync: jest.fn(),
  requestPermissionsAsync: jest.fn(),
  getDevicePushTokenAsync: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  clearLastNotificationResponse: jest.fn(),
  addPushTokenListener: jest.fn(),
  addNotificationReceivedListener: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(),
}));
jest.mock('expo-print', () => ({ printToFileAsync: jest.fn() }));
jest.mock('expo-tracking-transparency');
jest.mock('expo-web-browser');

type Answering = Record<string, jest.Mock>;
/**
 * Makes the named functions of a mocked package resolve with these values. As the result is a
 * promise, synchronous functions such as getLocales are mocked directly instead.
 */
const answer = (phone: object, answers: Record<string, unknown>) => {
  for (const [name, value] of Object.entries(answers)) (phone as Answering)[name].mockResolvedValue(value);
};

const granted = { granted: true };
/**
 * Refused for good: with canAskAgain false, notifications map to "blocked" rather than "denied".
 */
const refused = { granted: false, canAskAgain: false };
/**
 * The null name makes the picker take 1.jpg from the end of the URI. The directory is one that
 * sign-out has to empty.
 */
const photo = { uri: 'file:///cache/ImagePicker/1.jpg', fileSize: 5, mimeType: 'image/jpeg', fileName: null };

/**
 * Each row holds the title, the mocked package, what its functions resolve with, the call under
 * test and the expected result. The tracking rows need the platform to be iOS, as the status is
 * "unavailable" elsewhere.
 */
const cases: [string, object, Record<string, unknown>, () => Promise<unknown>, unknown][] = [
  [
    'notifications not asked yet',
    Notifications,
    { getPermissionsAsync: { canAskAgain: true } },
    permissions.notifications,
    'denied',
  ],
  [
    'notifications refused for good',
    Notifications,
    { getPermissionsAsync: refused },
    permissions.notifications,
    'blocked',
  ],
  [
    'notifications allowed',
    Notifications,
    { requestPermissionsAsync: granted },
    permissions.requestNotifications,
    'granted',
  ],
  [
    'tracking allowed',
    Tracking,
    { getTrackingPermissionsAsync: { status: 'granted' } },
    permissions.tracking,
    'authorized',
  ],
  [
    'tracking not asked yet',
    Tracking,
    { getTrackingPermissionsAsync: { status: 'undetermined' } },
    permissions.tracking,
    'not-determined',
  ],
  ['no biometric hardware', LocalAuthentication, { hasHardwareAsync: false }, biometrics.kinds, []],
  [
    'face and finger',
    LocalAuthentication,
    { hasHardwareAsync: true, supportedAuthenticationTypesAsync: [2, 1] },
    biometrics.kinds,
    ['face', 'fingerprint'],
  ],
  [
    'the prompt cancelled',
    LocalAuthentication,
    { authenticateAsync: { success: false } },
    () => biometrics.confirm('Authenticate'),
    false,
  ],
  [
    'calendar refused',
    Calendar,
    { getCalendarPermissions: { status: 'denied' } },
    calendar.permission,
    'denied',
  ],
  [
    'calendar allowed',
    Calendar,
    { requestCalendarPermissions: { status: 'granted' } },
    calendar.requestPermission,
    'authorized',
  ],
  [
    'camera refused',
    ImagePicker,
    { requestCameraPermissionsAsync: refused },
    pickers.camera,
    expect.objectContaining({ errorCode: 'permission' }),
  ],
  [
    'photo given up',
    ImagePicker,
    { launchImageLibraryAsync: { canceled: true } },
    pickers.library,
    { didCancel: true },
  ],
  [
    'photo without a name',
    ImagePicker,
    { launchImageLibraryAsync: { canceled: false, assets: [photo] } },
    pickers.library,
    { assets: [{ uri: photo.uri, type: 'image/jpeg', fileName: '1.jpg', fileSize: 5 }] },
  ],
  [
    'sign-in page closed',
    WebBrowser,
    { openAuthSessionAsync: { type: 'cancel' } },
    () => webSession.open('https://id.example'),
    { type: 'dismiss' },
  ],
  [
    'signed in',
    WebBrowser,
    { openAuthSessionAsync: { type: 'success', url: 'x://?code=1' } },
    () => webSession.open(Promise.resolve('https://id.example')),
    { type: 'success', url: 'x://?code=1' },
  ],
];

test.each(cases)('%s', async (_, phone, answers, ask, expected) => {
  answer(phone, answers);
  expect(await ask()).toEqual(expected);
});

test('the sign-in page keeps no cookies and redirects back to the app', async () => {
  // Cancelling ends the session at once; only the arguments of the call matter here.
  answer(WebBrowser, { openAuthSessionAsync: { type: 'cancel' } });
  await webSession.open('https://id.example');
  expect(WebBrowser.openAuthSessionAsync).toHaveBeenLastCalledWith(
    'https://id.example',
    'com.vozuridedidav.mobile://oauthredirect/',
    expect.objectContaining({ preferEphemeralSession: true }),
  );
});

test('a second tap doesn’t open the sign-in page again', async () => {
  const open = jest.mocked(WebBrowser.openAuthSessionAsync);
  // Earlier tests opened pages as well, so the count has to start from zero.
  open.mockClear();
  answer(WebBrowser, { openAuthSessionAsync: { type: 'cancel' } });
  // Both calls start before either has an answer, as with a double tap.
  await Promise.all([webSession.open('https://id.example'), webSession.open('https://id.example')]);
  expect(open).toHaveBeenCalledTimes(1);
  // After the first session has ended a new one must open, or sign-in would work only once.
  await webSession.open('https://id.example');
  expect(open).toHaveBeenCalledTimes(2);
});

test('a payment page keeps no cookies and has no redirect URL', async () => {
  await webSession.showPrivately('https://pay.example');
  // Sign-in passes the app's own address as the second argument; a payment passes null and asks
  // for a close button.
  expect(WebBrowser.openAuthSessionAsync).toHaveBeenLastCalledWith(
    'https://pay.example',
    null,
    expect.objectContaining({ preferEphemeralSession: true, dismissButtonStyle: 'close' }),
  );
});

test('a passcode doesn’t count as biometrics', async () => {
  answer(LocalAuthentication, { authenticateAsync: { success: true } });
  await biometrics.confirm('Authenticate');
  // Without disableDeviceFallback the system could accept the device's passcode, and success would
  // no longer stand for a face or a finger.
  expect(LocalAuthentication.authenticateAsync).toHaveBeenCalledWith(
    expect.objectContaining({ promptMessage: 'Authenticate', disableDeviceFallback: true }),
  );
});

// The position codes 1, 2 and 3 are the same as in the browser's geolocation errors: denied,
// unavailable and timed out.
test('errors carry the codes that screens check for', async () => {
  answer(Location, { getForegroundPermissionsAsync: refused });
  await expect(position.current({ timeout: 5 })).rejects.toMatchObject({ code: 1 });
  answer(Location, { getForegroundPermissionsAsync: granted });
  (Location.getCurrentPositionAsync as jest.Mock).mockRejectedValueOnce(new Error('GPS is off'));
  await expect(position.current({ timeout: 5 })).rejects.toMatchObject({ code: 2 });
  // This promise never settles, so the 5 ms timer is left to win the race and gives code 3.
  (Location.getCurrentPositionAsync as jest.Mock).mockReturnValueOnce(new Promise(() => {}));
  await expect(position.current({ timeout: 5 })).rejects.toMatchObject({ code: 3 });

  answer(ImagePicker, { requestCameraPermissionsAsync: granted });
  // The permission is granted this time, so the error comes from the launch itself. The picker
  // returns it as a result instead of rejecting.
  (ImagePicker.launchCameraAsync as jest.Mock).mockRejectedValueOnce(new Error('No camera'));
  expect(await pickers.camera()).toEqual({ errorCode: 'camera_unavailable', errorMessage: 'No camera' });

  // A cancelled document rejects, whereas a cancelled image resolves with didCancel, so callers
  // have to handle the two differently.
  answer(DocumentPicker, { getDocumentAsync: { canceled: true, assets: null } });
  await expect(pickers.document()).rejects.toMatchObject({ code: 'DOCUMENT_PICKER_CANCELED' });
});

test('picks the device’s first supported language', () => {
  // Makes the phone report these languages in order of preference; 'es-MX' gets the language code
  // 'es'.
  const speak = (...tags: string[]) =>
    (Localization.getLocales as jest.Mock).mockReturnValue(
      tags.map(languageTag => ({
        languageTag,
        languageCode: languageTag.slice(0, 2),
        textDirection: languageTag.startsWith('ar') ? 'rtl' : 'ltr',
      })),
    );
  speak('es-MX', 'en-US');
  // Spanish is the phone's first choice, but with only English on offer the second one counts. The
  // result is the app's tag 'en', not the phone's 'en-US'.
  expect(localization.bestLanguage(['en'])).toEqual({ languageTag: 'en', isRTL: false });
  // The phone's order decides, not the app's: 'es' wins although 'en' is listed first.
  expect(localization.bestLanguage(['en', 'es'])).toEqual({ languageTag: 'es', isRTL: false });
  speak('ar-EG');
  // Without a common language the result is undefined, and the caller has to choose a fallback.
  expect(localization.bestLanguage(['en'])).toBeUndefined();
  expect(localization.bestLanguage(['ar'])).toEqual({ languageTag: 'ar', isRTL: true });
});

test('the sign-in redirect isn’t passed to deep link listeners', async () => {
  const heard = jest.fn();
  const listen = jest.spyOn(Linking, 'addEventListener');
  links.subscribe(heard);
  // The listener that was registered with React Native, called by hand below as if the system had
  // opened an address.
  const tell = listen.mock.lastCall?.[1] as (event: { url: string }) => void;
  // The redirect arrives with a code in its query, so comparing whole addresses wouldn't recognise
  // it.
  tell({ url: 'com.vozuridedidav.mobile://oauthredirect/?code=1234' });
  tell({ url: 'https://app.example/page/app' });
  // The redirect was dropped, and the ordinary link arrived as a plain string rather than as an
  // event.
  expect(heard.mock.calls).toEqual([['https://app.example/page/app']]);
});

test('a map app opens at the place', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  // The & in the name shows whether the query is encoded: left as it is, it would end the
  // parameter after "Ocotillo ".
  const place = { name: 'Ocotillo & Co', address: '12 Elm St', latitude: 33.3, longitude: -111.8 };
  await mapApps.open('apple-maps', place);
  await mapApps.open('google-maps', { ...place, googlePlaceId: 'ChIJ' });
  // Spaces become + and commas %2C, as URLSearchParams writes them. Apple Maps gets the name and
  // the coordinates, Google Maps the name, the address and its place ID.
  expect(open.mock.calls.flat()).toEqual([
    'https://maps.apple.com/?q=Ocotillo+%26+Co&ll=33.3%2C-111.8',
    'https://www.google.com/maps/search/?api=1&query=Ocotillo+%26+Co%2C+12+Elm+St&query_place_id=ChIJ',
  ]);
});

test('an e-mail opens in the only mail app, or in the one that the user chooses', async () => {
  // If another test has already spied on this function, spyOn returns the same spy with its old
  // calls. The reset drops them, because the whole list is compared below.
  const open = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  const isInstalled = jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  const ask = jest.spyOn(Alert, 'alert').mockImplementation();
  const letter = { to: 'help@kestrel.example', subject: 'Help & advice', body: 'One\nTwo' };
  const chooser = { title: 'Open in Mail', message: 'Which app?', cancel: 'Cancel' };
  // No other mail app is installed yet, so the mailto address opens without a question.
  await mail.write(letter, chooser);
  expect(ask).not.toHaveBeenCalled();

  // From here on Gmail counts as installed, recognised by the scheme of its address.
  isInstalled.mockImplementation(async address => address.startsWith('googlegmail:'));
  await mail.write(letter, chooser);
  // The third argument of Alert.alert is the list of buttons.
  const buttons = ask.mock.lastCall?.[2];
  expect(buttons?.map(({ text }) => text)).toEqual(['Default Email', 'Gmail', 'Cancel']);
  buttons?.[1].onPress?.();
  // The first address is from the case without Gmail, the second from the tap on its button. The
  // recipient's @ stays as it is in mailto but becomes %40 as a query parameter. Spaces are %20 in
  // both, as a mailto address gives + no special meaning.
  expect(open.mock.calls.flat()).toEqual([
    'mailto:help@kestrel.example?subject=Help%20%26%20advice&body=One%0ATwo',
    'googlegmail:///co?to=help%40kestrel.example&subject=Help%20%26%20advice&body=One%0ATwo',
  ]);
});

test('the inbox opens in the only mail app or the chosen one, and not at all without one', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  const isInstalled = jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  const ask = jest.spyOn(Alert, 'alert').mockReset().mockImplementation();
  const chooser = { title: 'Which app?', cancel: 'Cancel' };
  // Unlike writing, which can fall back on mailto, opening the inbox rejects when no mail app is
  // found.
  await expect(mail.openInbox(chooser)).rejects.toThrow();

  // Only Outlook is installed, so it opens without a tap; its address is the first in the list
  // checked below.
  isInstalled.mockImplementation(async address => address.startsWith('ms-outlook:'));
  await mail.openInbox(chooser);
  isInstalled.mockResolvedValue(true);
  await mail.openInbox(chooser);
  const buttons = ask.mock.lastCall?.[2];
  expect(buttons?.map(({ text }) => text)).toEqual(['Mail', 'Gmail', 'Outlook', 'Cancel']);
  buttons?.[0].onPress?.();
  expect(open.mock.calls.flat()).toEqual(['ms-outlook://', 'message://']);

  // On Android an intent for the e-mail category takes the place of the address schemes.
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  await mail.openInbox(chooser);
  // Restored before the assertion, so that a failure there can't leave later tests running as
  // Android.
  system.restore();
  expect(IntentLauncher.startActivityAsync).toHaveBeenCalledWith(
    'android.intent.action.MAIN',
    expect.objectContaining({ category: 'android.intent.category.APP_EMAIL' }),
  );
});

test('the notification that launched the app is delivered once', () => {
  const notification = {
    request: { identifier: '1', content: { title: 'Results', body: null, data: { id: 7 } } },
  };
  // The same notification comes in two ways: as the last response, read at launch, and again
  // through the listener that is called below.
  (Notifications.getLastNotificationResponse as jest.Mock).mockReturnValue({ notification });
  answer(Notifications, { getPermissionsAsync: refused });
  const onNotification = jest.fn();
  push.configure({ onNotification, onRegister: jest.fn(), onRegistrationError: jest.fn() });
  // lastCall holds the latest registration, so this is the listener that configure has just added
  // and not one from an earlier test.
  const [tell] = (Notifications.addNotificationResponseReceivedListener as jest.Mock).mock.lastCall;
  tell({ notification });
  // One delivery in all. toEqual treats an undefined property as absent, so the body may be
  // undefined here but not null.
  expect(onNotification.mock.calls).toEqual([[{ title: 'Results', data: { id: 7 }, opened: true }]]);
});

test('a granted permission brings the push token at once', async () => {
  // The existing permission is refused and only the request grants it, so the token expected below
  // has to follow from the request.
  answer(Notifications, {
    getPermissionsAsync: refused,
    requestPermissionsAsync: granted,
    getDevicePushTokenAsync: { data: 'token' },
  });
  const onRegister = jest.fn();
  push.configure({ onNotification: jest.fn(), onRegister, onRegistrationError: jest.fn() });
  await push.requestPermissions();
  // The token may arrive after the request has resolved; setImmediate runs once the pending
  // promise callbacks are done.
  await new Promise(setImmediate);
  expect(onRegister.mock.calls).toEqual([[{ token: 'token' }]]);
});

test("a remote notification on iOS is delivered with its payload's data", () => {
  const onNotification = jest.fn();
  answer(Notifications, { getPermissionsAsync: refused });
  push.configure({ onNotification, onRegister: jest.fn(), onRegistrationError: jest.fn() });
  const [receive] = (Notifications.addNotificationReceivedListener as jest.Mock).mock.lastCall;
  // The content's data is null, and the useful field sits in the trigger's payload beside Apple's
  // own aps entry.
  const trigger = { type: 'push', payload: { aps: { alert: 'Results' }, route: 'Messages' } };
  receive({ request: { content: { title: 'Results', data: null }, trigger } });
  // The aps entry is left out of the data, and opened is false because the notification was
  // received, not tapped.
  expect(onNotification).toHaveBeenLastCalledWith({
    title: 'Results',
    data: { route: 'Messages' },
    opened: false,
  });
});

test('two documents with the same name both exist until sign-out, which also deletes picked photos', async () => {
  const { mockKept } = jest.requireMock('expo-file-system');
  // A slash kept in the name would start another directory, so 'Visit 1/5' has to become 'Visit
  // 15'.
  const [first, second] = [
    await files.write('Visit 1/5', 'pdf', ''),
    await files.write('Visit 1/5', 'pdf', ''),
  ];
  expect(first).not.toBe(second);
  // The part that .+ matches keeps the two apart: the file name is the same, the directory
  // differs.
  for (const address of [first, second])
    expect(address).toMatch(/^file:\/\/\/cache\/documents\/.+\/Visit 15\.pdf$/);
  // Puts a photo where the image picker leaves it, outside the documents directory, to show that
  // sign-out clears that place too.
  mockKept.add(photo.uri);
  await files.removeAll();
  expect([...mockKept]).toEqual([]);
});

test('a picked file is readable by its URI or its iOS path until sign-out', async () => {
  const uri = 'file:///var/cache/DocumentPicker/7%20F.pdf';
  answer(DocumentPicker, {
    getDocumentAsync: { assets: [{ uri, name: 'card.pdf', mimeType: 'application/pdf' }] },
  });
  await pickers.document();
  // The faked content names its address, so equal base64 shows that both forms below lead to the
  // same file.
  const picked = { name: 'card.pdf', type: 'application/pdf', base64: btoa(`bytes of ${uri}`) };
  expect(await files.read(uri)).toEqual(picked);
  // The same file as a plain path: the scheme is gone, %20 is a space, and /var is written as
  // /private/var, which it links to on iOS.
  expect(await files.read('/private/var/cache/DocumentPicker/7 F.pdf')).toEqual(picked);
  await files.removeAll();
  // The faked file returns bytes even after its deletion, so the rejection has to come from the
  // module itself.
  await expect(files.read(uri)).rejects.toThrow();
});

test('Expo’s fetch can send a file', async () => {
  // The real converter that builds the multipart body, so this test also notices when Expo changes
  // what it accepts as a file.
  const { convertFormDataAsync } = jest.requireActual('expo/src/winter/fetch/convertFormData');
  const file = await files.forUpload({ uri: photo.uri, type: 'image/jpeg', name: 'card.jpg' });
  const { body } = await convertFormDataAsync({ entries: () => [['1', file]] });
  // The name and type are those given to forUpload, the bytes those of the file; an empty line
  // separates the part's headers from its content.
  expect(Buffer.from(body).toString()).toContain(
    `filename="card.jpg"\r\ncontent-type: image/jpeg\r\n\r\nbytes of ${photo.uri}\r\n`,
  );
});

test('the printer gets the sanitised HTML', async () => {
  answer(Print, { printToFileAsync: { uri: 'file:///cache/Print/1.pdf' } });
  await files.pdfFromHtml('<p onclick="steal()">Hello<img src="https://t.example/1.png"></p>', 'Letter');
  const [{ html }] = (Print.printToFileAsync as jest.Mock).mock.lastCall;
  // The event handler and the remote address are gone, while the paragraph and the image element
  // remain. The s flag lets the dot match line breaks between the content policy and the body.
  expect(html).toMatch(/default-src 'none'.*<p>Hello<img><\/p>$/s);
});

test('a build without Firebase reports nothing and never throws', async () => {
  await interactionAnalytics.logEvent('button_click');
  await crashLog.enable();
  // The awaited calls above fail the test by rejecting; this one is wrapped in a function so that
  // a synchronous throw is noticed.
  expect(() => crashLog.recordError(new Error('lost'))).not.toThrow();
});
