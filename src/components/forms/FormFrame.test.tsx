import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { DeviceEventEmitter, type ScrollView, TextInput, View } from 'react-native';
import { FormFrame } from './FormFrame';

type Measured = (...numbers: number[]) => void;

const send = (event: string, screenY: number) =>
  act(() => DeviceEventEmitter.emit(event, { endCoordinates: { screenY, height: 800 - screenY } }));

afterEach(() => jest.restoreAllMocks());

test("a form below a header shrinks by exactly the keyboard's overlap", () => {
  jest
    .spyOn(View.prototype, 'measure')
    .mockImplementation(done => (done as Measured)(0, 0, 390, 700, 0, 100));
  render(<FormFrame />);

  send('keyboardWillShow', 500);
  expect(screen.getByTestId('keyboard-avoider')).toHaveStyle({ paddingBottom: 300 });
  send('keyboardWillHide', 776);
  expect(screen.getByTestId('keyboard-avoider')).toHaveStyle({ paddingBottom: 0 });
});

test.each([
  ['below the keyboard', { top: 600, height: 40 }, 290],
  ['scrolled out at the top', { top: 20, height: 40 }, 20],
  ['taller than the room', { top: 600, height: 900 }, 600],
  ['in sight', { top: 200, height: 40 }, undefined],
])('scrolls to a focused field that is %s', (_, { top, height }, y) => {
  const ref = createRef<ScrollView>();
  render(<FormFrame ref={ref} testID="form" />);
  const form = screen.getByTestId('form');
  const scrollTo = jest.mocked(ref.current!.scrollTo).mockClear();
  // The mocked `ScrollView` has no inner view.
  form.props.innerViewRef.current = {};
  jest
    .spyOn(TextInput.State, 'currentlyFocusedInput')
    .mockReturnValue({ measureLayout: (_: unknown, done: Measured) => done(0, top, 300, height) } as never);

  fireEvent.scroll(form, { nativeEvent: { contentOffset: { y: 100 } } });
  fireEvent(form, 'layout', { nativeEvent: { layout: { height: 400 } } });
  expect(scrollTo.mock.calls).toEqual(y === undefined ? [] : [[{ y }]]);
});
