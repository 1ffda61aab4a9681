import { act, fireEvent, render, screen } from '@testing-library/react-native';
import {
  type AmwellEvent,
  AmwellModule,
  type AthenaEvent,
  AthenaModule,
  appLock,
  interactionAnalytics,
} from '@wren/device';
import { Provider } from 'react-redux';
import { DialogProvider, useDialog } from '#/core/dialogs';
import { jump } from '#/core/routing';
import { resetReducer, store } from '#/core/store';
import { recordTelehealthEvent } from '#/core/telehealth/recordTelehealthEvent';
import { beginSearch, rejoinVisit } from '#/core/telehealth/visit';
import { ToastContext } from '#/core/toasts/ToastContext';
import { initI18next } from '#/translation/initI18next';
import amwellTexts from '#/translation/resources/hook-useAmwellEvent.translation.en.json';
import athenaTexts from '#/translation/resources/hook-useAthenaEvent.translation.en.json';
import { useAmwellEvent } from './useAmwellEvent';
import { useAthenaEvent } from './useAthenaEvent';

const mockPlatform = { isAndroid: false };
jest.mock('#/core/platform', () => ({
  get isAndroid() {
    return mockPlatform.isAndroid;
  },
}));
jest.mock('#/core/routing', () => ({ jump: jest.fn() }));
jest.mock('#/core/telehealth/recordTelehealthEvent');

const logEvent = jest.spyOn(interactionAnalytics, 'logEvent');
const join = jest.spyOn(AmwellModule, 'joinWaitingRoom');
jest.spyOn(AmwellModule, 'rejoinVisit').mockResolvedValue();
const amwell = jest.spyOn(AmwellModule, 'addListener');
const athena = jest.spyOn(AthenaModule, 'addListener');
const toasts = { showToast: jest.fn(), removeToast: jest.fn() };

const raise = (event?: AmwellEvent) => act(async () => amwell.mock.calls[0][1](event));
const raiseAthena = (event: AthenaEvent) => act(async () => athena.mock.calls[0][1](event));
const firebaseEvents = () => logEvent.mock.calls.map(([name]) => name);
const countlyEvents = () => jest.mocked(recordTelehealthEvent).mock.calls.map(([name]) => name);

const Listening = () => {
  useAmwellEvent();
  useAthenaEvent();
  return useDialog().currentDialog?.content;
};

beforeAll(initI18next);
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  join.mockResolvedValue();
  void rejoinVisit();
  store.dispatch(resetReducer());
  render(
    <Provider store={store}>
      <ToastContext value={toasts}>
        <DialogProvider>
          <Listening />
        </DialogProvider>
      </ToastContext>
    </Provider>,
  );
});

type Reaction = 'nothing' | 'home' | 'finished' | keyof typeof amwellTexts;

test.each<[AmwellEvent['eventName'], AmwellEvent['endReason'], string, Reaction]>([
  ['readyForSummary', '', '', 'finished'],
  ['canceled', '', '', 'home'],
  ['failed', 'UNKNOWN', '', 'home'],
  ['waitingRoomEnded', 'PROVIDER_DECLINE', '', 'providerDecline'],
  ['waitingRoomEnded', 'WAITING_ROOM_EXPIRED', '', 'unknownError'],
  ['waitingRoomEnded', '', '', 'nothing'],
  ['timedOut', 'PROVIDER_DECLINE', '', 'unknownError'],
  ['providerGone', 'PROVIDER_BAIL', '', 'unknownError'],
  ['providerGone', '', '', 'nothing'],
  ['visitDidComplete', '', 'TRUE', 'finished'],
  ['visitDidComplete', 'CONSUMER_END', 'true', 'nothing'],
  ['visitDidComplete', 'CONSUMER_CANCEL', 'FALSE', 'home'],
  ['visitDidComplete', 'PROVIDER_DECLINE', 'FALSE', 'providerDecline'],
  ['visitDidComplete', 'ASSISTANT_DECLINE_AND_TRANSFER', 'FALSE', 'nothing'],
  ['visitDidComplete', 'PROVIDER_DECLINE_AND_TRANSFER', 'FALSE', 'nothing'],
  ['visitDidComplete', '', 'FALSE', 'nothing'],
  ['visitDidComplete', 'VIDEO_HOST_FAILED', 'FALSE', 'unknownError'],
  ['paymentMethodDeclined', '', '', 'paymentMethodDeclined'],
])('%s %s %s: %s', async (eventName, endReason, visitSuccessful, reaction) => {
  await raise({ eventName, endReason, visitSuccessful });
  const text = amwellTexts[reaction as keyof typeof amwellTexts];
  if (text) {
    screen.getByText(text);
    expect(jump).not.toHaveBeenCalled();
    fireEvent.press(screen.getByText('OK'));
  } else expect(screen.toJSON()).toBeNull();

  const ends = reaction === 'finished' ? ['amwell_visit_end'] : [];
  expect(jest.mocked(jump).mock.calls).toEqual(reaction === 'nothing' ? [] : [['Dashboard']]);
  expect(firebaseEvents()).toEqual(['amwell_event', ...ends, ...(text ? ['error_view'] : [])]);
  expect(countlyEvents()).toEqual(ends);
  expect(Boolean(store.getState().appReview.amwellVisit)).toBe(reaction === 'finished');
});

test('only the first event that ends a visit shows or opens something', async () => {
  const declined = { endReason: 'PROVIDER_DECLINE', visitSuccessful: 'FALSE' } as const;
  await raise({ eventName: 'waitingRoomEnded', ...declined });
  await raise({ eventName: 'visitDidComplete', ...declined });
  fireEvent.press(screen.getByText('OK'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.toJSON()).toBeNull();
  await raise({ eventName: 'canceled' });
  expect(jump).toHaveBeenCalledTimes(1);
});

test.each<[AmwellEvent['eventName'] | undefined, string[], string[]]>([
  [undefined, [], []],
  ['chatOpen', ['amwell_chat_open'], ['amwell_viewWaitingRoom.clickViewMessage']],
  ['chatSend', ['amwell_chat_send'], []],
  ['viewWaitingRoom', ['amwell_event'], ['amwell_viewWaitingRoom']],
  ['viewWaitingRoomClickTextMe', ['amwell_event'], ['amwell_viewWaitingRoom.clickTextMe']],
  ['viewWaitingRoomClickCancelvisit', ['amwell_event'], ['amwell_viewWaitingRoom.clickCancelvisit']],
  ['authExpired', ['amwell_event'], []],
])('%s is reported as %j and %j', async (eventName, firebase, countly) => {
  await raise(eventName && { eventName });
  expect([firebaseEvents(), countlyEvents()]).toEqual([firebase, countly]);
  expect(store.getState().telehealth.authExpired).toBe(eventName === 'authExpired');
});

test.each([
  ['a provider is found', false, 'true', false, 1, undefined],
  ['the waiting room is refused', false, 'true', true, 1, amwellTexts.unknownError],
  ['nobody is found', false, 'TRUE', false, 0, amwellTexts.noProvidersFound],
  ['the patient has left', true, 'true', false, 0, undefined],
])('a search ends and %s', async (_, hasLeft, providerFound, isRefused, joins, toast) => {
  beginSearch(() => hasLeft);
  if (isRefused) join.mockRejectedValue(new Error('refused'));
  jest.spyOn(AmwellModule, 'findActiveVisit').mockRejectedValue({ code: 'NO_ACTIVE_VISIT' });
  await raise({ eventName: 'findFirstAvailable', providerFound });
  expect(join).toHaveBeenCalledTimes(joins);
  expect(countlyEvents()).toEqual(joins ? ['amwell_visit_ffa_start'] : []);
  expect(toasts.showToast.mock.lastCall?.[0].content).toBe(toast);
  expect(store.getState().telehealth.ffaSearching).toBe(false);
});

test('a visit whose patient leaves while it starts is cancelled', async () => {
  const cancel = jest.spyOn(AmwellModule, 'cancelVisit').mockResolvedValue(true);
  let hasLeft = false;
  join.mockImplementation(async () => {
    hasLeft = true;
  });
  beginSearch(() => hasLeft);
  await raise({ eventName: 'findFirstAvailable', providerFound: 'true' });
  expect(cancel).toHaveBeenCalledTimes(1);
});

test('a search joins one provider, but one who never answers doesn’t keep the patient from a later one', async () => {
  const findProvider = () => raise({ eventName: 'findFirstAvailable', providerFound: 'true' });
  join.mockReturnValueOnce(new Promise(() => {}));
  beginSearch();
  await findProvider();
  await findProvider();
  expect(join).toHaveBeenCalledTimes(1);
  beginSearch();
  await findProvider();
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(join).toHaveBeenCalledTimes(2);
});

test('a provider who is found while the app is locked is joined after unlocking', async () => {
  beginSearch();
  appLock.close();
  await raise({ eventName: 'findFirstAvailable', providerFound: 'true' });
  expect(join).not.toHaveBeenCalled();
  await act(async () => appLock.open());
  expect(join).toHaveBeenCalledTimes(1);
});

test.each<[string, AthenaEvent['endReason'], boolean]>([
  ['iOS', 'callEndedByUser', true],
  ['iOS', 'closeButtonPressedOnConsentScreen', false],
  ['Android', '', true],
])('a practice call on %s that ends with "%s" counts as a visit: %s', async (system, endReason, isVisit) => {
  mockPlatform.isAndroid = system === 'Android';
  await raiseAthena({ eventName: 'callEnded', endReason });
  expect(firebaseEvents()).toEqual(isVisit ? ['athena_event', 'athena_visit_end'] : ['athena_event']);
  expect(Boolean(store.getState().appReview.athenaVisit)).toBe(isVisit);
});

test('a failed practice call is reported to the patient, without navigating', async () => {
  await raiseAthena({ eventName: 'failed' });
  screen.getByText(athenaTexts.unknownError);
  fireEvent.press(screen.getByText('OK'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.toJSON()).toBeNull();
  expect(jump).not.toHaveBeenCalled();
});
