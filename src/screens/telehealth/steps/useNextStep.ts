import { useNavigation } from '@react-navigation/native';
import { jump, type Routes } from '#/core/routing';
import { useReportFailure } from '#/screens/telehealth/useReportFailure';

type Step = { [Name in keyof Routes]: undefined extends Routes[Name] ? Name : never }[keyof Routes];

/**
 * Moves to the next step, either directly or after saving to the vendor. A failed save stays on this step.
 */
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
