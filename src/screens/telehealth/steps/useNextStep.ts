import { useTranslation } from 'react-i18next';
import { jump, type Routes } from '#/core/routing';
import { useVisitWrite } from '#/hooks/visitWrites';

type Step = { [Name in keyof Routes]: undefined extends Routes[Name] ? Name : never }[keyof Routes];

/** Moves to the next step, either directly or after saving to the vendor. A failed save stays on this step. */
export const useNextStep = (next: Step, failureMessage: string) => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-steps');
  const { write, isWriting, reportFailure } = useVisitWrite();

  const goOn = () => jump(next);

  const saveAndGoOn = <Saved>(save: () => Promise<Saved>, undo?: (saved: Saved) => unknown) =>
    write(save, {
      goOn,
      undo,
      onFailure: (error, hasLeft) => reportFailure(error, hasLeft ? t('notSaved') : failureMessage),
    });

  return { goOn, saveAndGoOn, isWriting };
};
