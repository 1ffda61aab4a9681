import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  createStaticNavigation,
  useNavigation,
  usePreventRemove,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { appUser } from '@wren/device';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { exitWhenWritten, useIsLocked, useWrite, WriteScope } from '.';
import { takeInput } from './writes';

const container = createNavigationContainerRef<Record<string, { screen: string } | undefined>>();
const say = jest.fn();
const hearLeaving = jest.fn();
let answers: ((answer: 'done' | Error) => void)[] = [];
let press = (_?: Partial<Parameters<ReturnType<typeof useWrite>['write']>[1]>) => {};
let pressEdit = () => {};

/** Answers the oldest request that waits. */
const answer = (result: 'done' | Error) =>
  act(() => {
    answers.shift()?.(result);
    return jest.advanceTimersByTimeAsync(0);
  });
const request = () => {
  say('sent');
  return new Promise((resolve, reject) => {
    answers.push(result => (result === 'done' ? resolve(result) : reject(result)));
  });
};

const Step = () => {
  const { write, isWriting, leave } = useWrite('the step');
  pressEdit = () => act(() => leave(() => say('edits')));
  press = options =>
    act(() => {
      void write(request, {
        onDone: () => say('done'),
        onFailure: (_, hasLeft) => say(hasLeft ? 'failed after leaving' : 'failed'),
        goOn: () => container.navigate('Next'),
        ...options,
      });
    });
  usePreventRemove(!isWriting && say.mock.calls.some(([word]) => word === 'typed'), () => say('asked'));
  const navigation = useNavigation();
  useEffect(
    () => navigation.addListener('beforeRemove', ({ defaultPrevented }) => hearLeaving(defaultPrevented)),
    [navigation],
  );
  return <Text>{useIsLocked() ? 'locked' : 'open'}</Text>;
};

const First = () => null;
const Steps = createStackNavigator({
  screenLayout: ({ children }) => <WriteScope>{children}</WriteScope>,
  screens: { First, Step, Next: First, Aside: First },
});
const Navigation = createStaticNavigation(createBottomTabNavigator({ screens: { Steps, Other: First } }));

const here = () => container.getCurrentRoute()?.name;
const said = () => say.mock.calls.map(([word]) => word);
const go = (name: string) => act(async () => container.navigate(name));
const back = () => act(async () => container.goBack());

beforeEach(async () => {
  jest.useFakeTimers();
  answers = [];
  say.mockClear();
  hearLeaving.mockClear();
  render(<Navigation ref={container} />);
  await go('Steps');
  await act(async () => container.navigate('Steps', { screen: 'Step' }));
});
afterEach(() => {
  appUser.leave();
  jest.useRealTimers();
});

test('a press is taken once, locks the fields, and then opens the next step', async () => {
  press();
  press();
  screen.getByText('locked');
  await answer('done');
  expect(said()).toEqual(['sent', 'done']);
  expect(here()).toBe('Next');
});

test('after a failure the patient stays, and can try again', async () => {
  press();
  await answer(new Error('Down'));
  screen.getByText('open');
  expect(here()).toBe('Step');
  press();
  expect(said()).toEqual(['sent', 'failed', 'sent']);
});

test.each([
  ['done', 'done'],
  ['failed after leaving', new Error('Down')],
] as const)(
  'leaving waits for the answer, and then happens instead of the next step (%s)',
  async (word, result) => {
    press();
    await back();
    expect(here()).toBe('Step');
    screen.getByText('Finishing…');
    await answer(result);
    expect(here()).toBe('First');
    expect(said()).toEqual(['sent', word]);
  },
);

test('the screen’s other listeners hear of leaving again once it happens, but its exit question stays away', async () => {
  say('typed');
  press();
  await back();
  await answer('done');
  expect(here()).toBe('First');
  expect(hearLeaving.mock.calls).toEqual([[true], [false]]);
  expect(said()).toEqual(['typed', 'sent', 'done']);
});

test('a held Back closes its own step, not the screen that a link has opened since', async () => {
  press();
  await back();
  await act(async () => container.navigate('Steps', { screen: 'Aside' }));
  await answer('done');
  expect(here()).toBe('Aside');
  await back();
  expect(here()).toBe('First');
});

test('leaving waits for five seconds at most', async () => {
  press();
  await back();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(here()).toBe('First');
  await answer('done');
  expect(here()).toBe('First');
  expect(said()).toEqual(['sent', 'done']);
});

test('a button that leads back within the screen waits too, and then takes the place of the next step', async () => {
  press();
  pressEdit();
  expect(said()).toEqual(['sent']);
  await answer('done');
  expect(said()).toEqual(['sent', 'edits', 'done']);
  expect(here()).toBe('Step');

  press();
  pressEdit();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  screen.getByText('open');
  await answer('done');
  expect(here()).toBe('Step');
  pressEdit();
  expect(said().slice(3)).toEqual(['sent', 'edits', 'done', 'edits']);
});

test('closing the package waits for the change too, but not for that of a package closed before', async () => {
  const close = () => act(() => exitWhenWritten(() => say('closes')));
  press();
  close();
  expect(said()).toEqual(['sent']);
  await answer('done');
  expect(said()).toEqual(['sent', 'closes', 'done']);

  press();
  screen.unmount();
  close();
  expect(said().slice(3)).toEqual(['sent', 'closes']);
});

test('a patient who opened another tab goes on when they return', async () => {
  press();
  await go('Other');
  await answer('done');
  expect(here()).toBe('Other');
  await go('Steps');
  expect(here()).toBe('Next');
});

test('a patient who has moved on by themselves stays where they are', async () => {
  press();
  await act(async () => container.navigate('Steps', { screen: 'Aside' }));
  await answer('done');
  await back();
  expect(here()).toBe('Step');
});

test('a change that can be taken back lets the patient leave at once, and doesn’t outlast that', async () => {
  const undo = jest.fn();
  press({ undo });
  await back();
  expect(here()).toBe('First');
  await answer('done');
  expect(undo).toHaveBeenCalled();
  expect(here()).toBe('First');
});

test.each([
  ['opened another screen', () => container.navigate('Steps', { screen: 'Aside' }), 'Aside'],
  ['followed a link', () => container.reset({ routes: [{ name: 'Other' }] }), 'Other'],
])('a change that can be taken back stands for a patient who has only %s', async (_, move, there) => {
  const undo = jest.fn();
  press({ undo });
  await act(async () => move());
  await answer('done');
  expect(here()).toBe(there);
  expect(undo).not.toHaveBeenCalled();
});

test.each([
  ['is there again after a failure that came once they had left', true, new Error('Down'), 'typed'],
  ['stays in the fields after a failure that they saw', false, new Error('Down'), undefined],
  ['is gone once it has been sent', true, 'done', undefined],
] as const)('what the patient typed %s', async (_, leaves, result, kept) => {
  press({ input: { step: 'the step', values: 'typed' } });
  if (leaves) await back();
  await answer(result);
  expect(takeInput('the step')).toBe(kept);
});

test('nothing of it reaches the next patient, and their own changes don’t wait for it', async () => {
  press();
  act(appUser.leave);
  await act(async () => {});
  press();
  expect(said()).toEqual(['sent', 'sent']);
  await answer(new Error('Down'));
  expect(said()).toEqual(['sent', 'sent']);
  await answer('done');
  expect(said()).toEqual(['sent', 'sent', 'done']);
});

test('a later change to the same thing waits for the earlier one', async () => {
  press();
  await back();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  await act(async () => container.navigate('Steps', { screen: 'Step' }));
  press();
  expect(said()).toEqual(['sent']);
  await answer('done');
  expect(said().filter(word => word === 'sent')).toHaveLength(2);
});
