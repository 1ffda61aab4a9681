import type { FlowResponse } from '#/core/booking/decisionSupport.host';

export interface DecisionSupportState extends Omit<FlowResponse, 'results'> {
  /** The answers given on the current page, in the order in which they were first given. */
  responses: { elementRef: string; responseValue: string }[];
  /** Counts the pages received, including rejected ones. */
  pageKey: number;
}

export interface Answer {
  elementRef: string;
  value: string | null;
}

/** The start operation selects only some fields; the others keep their values. */
type Action =
  { type: 'START' | 'UPDATE'; payload: Partial<FlowResponse> } | { type: 'SET_RESPONSE'; payload: Answer };

export const initialState: DecisionSupportState = {
  calendarIds: null,
  elementSet: { elementSetRef: '', title: '', elements: [] },
  enableUrgentCare: false,
  finishedDueToKickout: false,
  flowId: '',
  flowSessionId: '',
  hasValidationErrors: false,
  isEstablishedPatient: false,
  isFlowFinished: false,
  kickoutMessage: '',
  pageKey: 0,
  reasonForVisit: null,
  responses: [],
  validationMessages: [],
};

export const reducer = (state: DecisionSupportState, action: Action): DecisionSupportState => {
  if (action.type !== 'SET_RESPONSE')
    return { ...state, ...action.payload, responses: [], pageKey: state.pageKey + 1 };

  const { elementRef, value } = action.payload;
  const entry = { elementRef, responseValue: String(value) };
  const responses =
    answerTo(state, elementRef) === undefined
      ? [...state.responses, entry]
      : state.responses.map(response => (response.elementRef === elementRef ? entry : response));
  return { ...state, responses };
};

export const answerTo = ({ responses }: DecisionSupportState, elementRef: string) =>
  responses.find(response => response.elementRef === elementRef)?.responseValue;

/** A cleared text field counts as answered: validating it is the server's job. */
export const canSubmit = (state: DecisionSupportState) =>
  state.pageKey > 0 &&
  (state.elementSet?.elements ?? []).every(
    ({ isRequired, elementRef }) => !isRequired || answerTo(state, elementRef) !== undefined,
  );
