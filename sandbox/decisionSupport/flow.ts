import type { Question } from './questions';

export interface Page {
  title: string;
  questions: Question[];
  /** The first one whose answer was given decides the next step. */
  branches?: { elementRef: string; answer: string; next: string }[];
  next: string;
}

export interface BookableEnd {
  /** The calendars of the patient's own provider. */
  selected?: string[];
  recommended?: string[];
  /** `{elementRef}` is replaced with the answer to that question. */
  reasonForVisit?: string;
  enableUrgentCare?: boolean;
}

export interface Flow {
  id: string;
  title: string;
  /** By `elementSetRef`. The flow starts with the first. */
  pages: Record<string, Page>;
  ends: Record<string, BookableEnd>;
  /** Outcomes that must be booked by phone, each with its text. */
  kickouts?: Record<string, string | null>;
  /** The path of a page that replaces the questionnaire. */
  outsidePage?: string;
}

export const yesOrNo = { inputType: 'BOOL', trueLabel: 'Yes', falseLabel: 'No', isRequired: true } as const;
