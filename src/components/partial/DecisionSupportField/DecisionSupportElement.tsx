import { DateAnswer } from './DateAnswer';
import { SelectionAnswer } from './SelectionAnswer';
import { TextAnswer } from './TextAnswer';
import type { InputProps } from './types';
import { YesNoAnswer } from './YesNoAnswer';

/** The input for a question's `inputType`; an unknown type has none. */
export const DecisionSupportElement = (props: InputProps) => {
  switch (props.inputType) {
    case 'BOOL':
      return <YesNoAnswer {...props} />;
    case 'SELECTION':
      return <SelectionAnswer {...props} />;
    case 'DATE':
    case 'DATE_TIME':
    case 'TIME':
      return <DateAnswer {...props} inputType={props.inputType} />;
    case 'CURRENCY':
    case 'DECIMAL':
    case 'EMAIL':
    case 'INTEGER':
    case 'MULTI_LINE_TEXT':
    case 'PHONE_NUMBER':
    case 'TEXT':
      return <TextAnswer {...props} inputType={props.inputType} />;
    default:
      return null;
  }
};
