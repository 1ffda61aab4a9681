import { errorCodeOf } from '../errorCodeOf';
import { telehealthError } from './errors';

/** Expo's own part of a message: which call failed. */
const WRAPPER = /^(Call to function '|FunctionCallException: )/;
/** On iOS a message names the Swift class before the text, and the line of code after it. */
const IN_SWIFT = /^\w+: (.*) \(at \S+:\d+\)$/s;

const textOf = (message: string) => {
  const own = message.split('\n→ Caused by: ').find(part => !WRAPPER.test(part)) ?? '';
  const text = IN_SWIFT.exec(own)?.[1] ?? own;
  return text === 'undefined reason' ? '' : text.trim();
};

/** Screens show the message of a native error, so only the text that the module gave it may stay. */
export const errorForPatient = (error: unknown) => {
  const code = errorCodeOf(error) ?? 'UNKNOWN';
  // Expo's code for an exception that the module didn't foresee.
  const text = code === 'ERR_UNEXPECTED' ? '' : textOf(String((error as Error | undefined)?.message ?? ''));
  return telehealthError(code, text || 'Something went wrong. Please try again.');
};
