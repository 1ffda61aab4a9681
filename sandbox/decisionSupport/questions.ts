/*
 * Describes the questions of a questionnaire and checks answers to them. Answers arrive as text
 * whatever their type, so each check works on the string. The checks run in a fixed order and stop
 * at the first problem, which becomes one sentence that starts with the question's name.
 */
import { format, isValid, parse } from 'date-fns';
import { fromZonedTime } from 'date-fns-tz';

/** Each input type with the type of its value. */
export const valueTypes = {
  BOOL: 'BOOL',
  CURRENCY: 'DOUBLE',
  DATE: 'DATE',
  DATE_TIME: 'DATE_AND_TIME',
  DECIMAL: 'DOUBLE',
  EMAIL: 'STRING',
  INTEGER: 'INTEGER',
  MULTI_LINE_TEXT: 'STRING',
  PHONE_NUMBER: 'STRING',
  SELECTION: 'STRING',
  TEXT: 'STRING',
  TIME: 'TIME',
  UNKNOWN: 'UNKNOWN',
} as const;

type InputType = keyof typeof valueTypes;

export interface Question {
  elementRef: string;
  /** Names the question in a validation message. */
  elementName: string;
  inputType: InputType;
  questionText: string;
  messageText?: string;
  isRequired?: boolean;
  minLength?: number;
  maxLength?: number;
  minValue?: number;
  maxValue?: number;
  dateRestrictionType?: 'PastOnly';
  trueLabel?: string;
  falseLabel?: string;
  selectOptions?: { label: string; value: string }[];
  /**
   * Setting it also makes the text "null" a valid answer to a selection.
   */
  noOptionSelectionDisplayName?: string;
}

/**
 * The whole answer must match. Numbers take no sign, so negative ones are refused; "12." and ".5"
 * pass as amounts, "12.505" doesn't.
 */
const textFormats: Partial<Record<InputType, [RegExp, string]>> = {
  BOOL: [/^(true|false)$/, 'yes or no'],
  CURRENCY: [/^(\d+\.?|\d*\.\d\d?)$/, 'an amount in dollars and cents'],
  DECIMAL: [/^(\d+\.?|\d*\.\d+)$/, 'a number'],
  INTEGER: [/^\d+$/, 'a whole number'],
  EMAIL: [/^[^\s@]+@[^\s@]+\.[^\s@]+$/, 'an email address'],
  PHONE_NUMBER: [/^(\+?1)?([\s().-]*\d){10}$/, 'a phone number with ten digits'],
};

const datePatterns: Partial<Record<InputType, string>> = {
  DATE: 'yyyy-LL-dd',
  DATE_TIME: 'yyyy-LL-dd hh:mm aa',
  TIME: 'hh:mm aa',
};

/** An answer has no time zone, so it is in the future only if it is in every zone. */
const EARLIEST_ZONE = 'Pacific/Kiritimati';

const dateProblem = ({ dateRestrictionType }: Question, answer: string, pattern: string) => {
  const date = parse(answer, pattern, new Date());
  // Parsing alone is too lenient: "2024-3-5" is a valid date, but it is written back as
  // "2024-03-05" and so refused.
  if (!isValid(date) || format(date, pattern) !== answer) return `must be written as ${pattern}`;
  // Kiritimati is 14 hours ahead of UTC, so 2026-03-06 is accepted from 10:00 UTC on 5 March.
  if (dateRestrictionType === 'PastOnly' && fromZonedTime(date, EARLIEST_ZONE) > new Date())
    return 'must not be in the future';
};

const isOffered = ({ selectOptions = [], noOptionSelectionDisplayName }: Question, answer: string) =>
  selectOptions.some(({ value }) => value === answer) ||
  (answer === 'null' && Boolean(noOptionSelectionDisplayName));

const problemOf = (question: Question, answer: string) => {
  const { inputType, isRequired, minLength, maxLength, minValue, maxValue } = question;
  // This comes first, so an optional question may stay blank even if it has a minimum, such as the
  // temperature.
  if (!answer.trim()) return isRequired ? 'is required' : undefined;

  const [textFormat, formatName] = textFormats[inputType] ?? [];
  const datePattern = datePatterns[inputType];
  if (datePattern) return dateProblem(question, answer, datePattern);
  // Must precede the range checks: text that isn't a number would become NaN, which is neither
  // below a minimum nor above a maximum, and would pass.
  if (textFormat && !textFormat.test(answer)) return `must be ${formatName}`;
  if (inputType === 'SELECTION' && !isOffered(question, answer)) return 'must be one of the options';
  if (minLength && answer.length < minLength) return `must have at least ${minLength} characters`;
  if (maxLength && answer.length > maxLength) return `must have at most ${maxLength} characters`;
  // Compared with undefined because 0 is a real limit, as for the pain question.
  if (minValue !== undefined && Number(answer) < minValue) return `must be at least ${minValue}`;
  if (maxValue !== undefined && Number(answer) > maxValue) return `must be at most ${maxValue}`;
};

/** The validation message for an answer; undefined if it is valid. */
export const validationMessage = (question: Question, answer = '') => {
  const problem = problemOf(question, answer);
  return problem && `${question.elementName} ${problem}.`;
};
