import { useNavigation } from '@react-navigation/native';
import { jump, type Routes } from '../../../core/routing';
import { useReportFailure } from '../useReportFailure';

type Step = { [Name in keyof Routes]: undefined extends Routes[Name] ? Name : never }[keyof Routes];

/** The two ways on from a step: as it is, or once the vendor has stored the answer. A refusal keeps the patient here. */
export const useNextStep = (next: Step, failureMessage: string) => {
  const navigation = useNavigation();
  const reportFailure = useReportFailure();

  const goOn = () => {
    // The patient may have left while the answer was being stored.
    if (navigation.isFocused()) jump(next);
  };

  const saveAndGoOn = (save: () => Promise<unknown>) =>
    save().then(goOn, error => reportFailure(error, failureMessage));

  return { goOn, saveAndGoOn };
};
