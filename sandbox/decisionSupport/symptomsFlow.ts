/*
 * Holds the questionnaire for new symptoms: a safety question, the symptoms, then optional contact
 * details, ending at bookable calendars or at a kickout. Question references must be unique across
 * the pages, because the engine merges all answers into one list and looks them up by name. The
 * reason for the visit uses the description answer in this way, so renaming that question would
 * leave the reason incomplete. Several texts contain HTML, which the client has to render.
 */
import { calendarIds } from '../booking/calendars';
import { type Flow, type Page, yesOrNo } from './flow';

/**
 * It comes first so that an emergency is caught before anything else is asked. The answer "true"
 * matches the branch and ends the flow at the nurse kickout; "false" matches none and goes on to
 * the symptoms.
 */
const safety: Page = {
  title: 'First, your safety',
  questions: [
    {
      ...yesOrNo,
      elementRef: 'isEmergency',
      elementName: 'Warning signs',
      questionText: 'Do you have <b>chest pain</b> or trouble breathing?',
      messageText: 'In an emergency, <a href="tel:911">call 911</a> now.',
    },
  ],
  branches: [{ elementRef: 'isEmergency', answer: 'true', next: 'nurse' }],
  next: 'symptoms',
};

/**
 * There are no branches, so valid answers lead to the contact page whatever they say. Area also
 * accepts "null", shown as "None of these". Temperature and its time may stay blank, but a
 * temperature that is given must lie between 90 and 110: "89.9" is refused.
 */
const symptoms: Page = {
  title: 'About your symptoms',
  questions: [
    {
      elementRef: 'area',
      elementName: 'Area',
      inputType: 'SELECTION',
      questionText: 'Where is the problem?',
      isRequired: true,
      selectOptions: [
        { label: 'Head, ears or throat', value: 'head' },
        { label: 'Stomach', value: 'stomach' },
        { label: 'Back or joints', value: 'joints' },
        { label: 'Skin', value: 'skin' },
      ],
      noOptionSelectionDisplayName: 'None of these',
    },
    {
      elementRef: 'description',
      elementName: 'Description',
      inputType: 'MULTI_LINE_TEXT',
      questionText: 'Describe your symptoms',
      isRequired: true,
      minLength: 5,
      maxLength: 200,
    },
    {
      elementRef: 'since',
      elementName: 'First day',
      inputType: 'DATE',
      questionText: 'When did they start?',
      isRequired: true,
      dateRestrictionType: 'PastOnly',
    },
    {
      elementRef: 'pain',
      elementName: 'Pain',
      inputType: 'INTEGER',
      questionText: 'How bad is the pain?',
      messageText: 'From 0 (none) to 10 (the worst you can imagine).',
      isRequired: true,
      minValue: 0,
      maxValue: 10,
    },
    {
      elementRef: 'temperature',
      elementName: 'Temperature',
      inputType: 'DECIMAL',
      questionText: 'Your temperature in &deg;F',
      messageText: 'Optional',
      minValue: 90,
      maxValue: 110,
    },
    {
      elementRef: 'measuredAt',
      elementName: 'Time of measurement',
      inputType: 'DATE_TIME',
      questionText: 'When did you measure it?',
      messageText: 'Optional',
      dateRestrictionType: 'PastOnly',
    },
  ],
  next: 'contact',
};

/**
 * Nothing here is required, so an empty list of answers finishes the flow. Answers that are given
 * are still checked: a copay of "12.50" passes, "501" is above the maximum. The notice only
 * displays text; its type has no format to check.
 */
const contact: Page = {
  title: 'Before your visit',
  questions: [
    {
      elementRef: 'notice',
      elementName: 'Notice',
      inputType: 'UNKNOWN',
      questionText: 'All of these are optional',
      messageText: 'You can also <a href="mailto:care@kestrelhealth.example">write to us</a> later.',
    },
    {
      elementRef: 'name',
      elementName: 'Preferred name',
      inputType: 'TEXT',
      questionText: 'What should we call you?',
      maxLength: 30,
    },
    { elementRef: 'email', elementName: 'Email', inputType: 'EMAIL', questionText: 'Your email address' },
    {
      elementRef: 'phone',
      elementName: 'Phone',
      inputType: 'PHONE_NUMBER',
      questionText: 'Your phone number',
    },
    {
      elementRef: 'callAt',
      elementName: 'Time to call',
      inputType: 'TIME',
      questionText: 'The best time to call',
    },
    {
      elementRef: 'copay',
      elementName: 'Copay',
      inputType: 'CURRENCY',
      questionText: 'The copay on your insurance card',
      maxValue: 500,
    },
  ],
  next: 'anyProvider',
};

/** The long flow: it has every input type. */
export const symptomsFlow: Flow = {
  id: 'symptoms',
  title: 'New symptom or illness',
  pages: { safety, symptoms, contact },
  ends: {
    anyProvider: {
      selected: calendarIds.ownProvider,
      recommended: calendarIds.otherProviders,
      reasonForVisit: 'New symptom: {description}',
      enableUrgentCare: true,
    },
  },
  kickouts: {
    nurse:
      '<p><b>These symptoms can be serious.</b></p><p>Call 911, or our nurse line at <a href="tel:4805550170">480-555-0170</a>.</p>',
  },
};
