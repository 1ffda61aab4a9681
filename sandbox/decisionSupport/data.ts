/*
 * Defines the questionnaires that a patient can start, as plain data that the engine walks
 * through. Each flow's steps are linked by name: a branch or a next value must be a key of that
 * flow's pages, ends or kickouts. The ends carry the calendars to offer.
 */
import { calendarIds } from '../booking/calendars';
import { type Flow, yesOrNo } from './flow';
import { symptomsFlow } from './symptomsFlow';

const { ownProvider, bookedOutOwnProvider, otherProviders } = calendarIds;

/**
 * Each value is both the stored answer and the name of the end that it leads to, so a new choice
 * also needs an end with that name.
 */
const providerChoices = [
  { label: 'Any provider', value: 'others' },
  { label: 'Only my provider', value: 'own' },
  { label: 'My provider or another', value: 'both' },
  { label: 'My specialist or another', value: 'bookedOut' },
];

const followUpFlow: Flow = {
  id: 'follow-up',
  title: 'Follow-up visit',
  pages: {
    provider: {
      title: 'Your follow-up',
      questions: [
        {
          elementRef: 'provider',
          elementName: 'Provider',
          inputType: 'SELECTION',
          questionText: 'Who would you like to see?',
          isRequired: true,
          selectOptions: providerChoices,
        },
      ],
      branches: providerChoices.map(({ value }) => ({ elementRef: 'provider', answer: value, next: value })),
      next: 'others',
    },
  },
  ends: {
    others: { recommended: otherProviders },
    own: { selected: ownProvider },
    both: { selected: ownProvider, recommended: otherProviders },
    bookedOut: { selected: bookedOutOwnProvider, recommended: otherProviders },
  },
};

/**
 * A yes leads to a kickout whose text is null. It still counts as a kickout, because the engine
 * looks for the key and not for a text.
 */
const physicalFlow: Flow = {
  id: 'physical',
  title: 'Annual physical',
  pages: {
    lastPhysical: {
      title: 'Your annual physical',
      questions: [
        {
          ...yesOrNo,
          elementRef: 'hadPhysical',
          elementName: 'Last physical',
          questionText: 'Have you had a physical in the last 12 months?',
        },
      ],
      branches: [{ elementRef: 'hadPhysical', answer: 'true', next: 'tooSoon' }],
      next: 'others',
    },
  },
  ends: { others: { recommended: otherProviders, reasonForVisit: 'Annual physical' } },
  kickouts: { tooSoon: null },
};

/**
 * The last flow has no pages to walk through. The engine refuses to start it because its outside
 * page is set.
 */
export const flows: Flow[] = [
  symptomsFlow,
  followUpFlow,
  physicalFlow,
  { id: 'therapy', title: 'Physical therapy', pages: {}, ends: {}, outsidePage: '/pages/physical-therapy' },
];
