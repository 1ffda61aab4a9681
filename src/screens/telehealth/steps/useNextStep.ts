import { useRoute } from '@react-navigation/native';
import { useKeptInput } from '@wren/mobile-ui';
import { jump, type Routes } from '#/core/routing';
import { useVisitWrite } from '#/hooks/useVisitWrite';

type Step = { [Name in keyof Routes]: undefined extends Routes[Name] ? Name : never }[keyof Routes];

interface Saving<Input, Saved> {
  /** What the patient entered. If the save fails after they have left, it is `kept` for their return. */
  input?: Input;
  undo?: (saved: Saved) => unknown;
  /** Instead of the next step. */
  goOn?: (saved: Saved) => unknown;
}

/** Moves to the next step, either directly or after saving to the vendor. A failed save stays on this step. */
export const useNextStep = <Input = never>(next: Step, failureMessage: string) => {
  const { name } = useRoute();
  const { write, isWriting, reportUnsaved, hideFailure } = useVisitWrite();
  const kept = useKeptInput<Input>(name);

  const goOn = () => {
    hideFailure();
    jump(next);
  };

  const saveAndGoOn = <Saved>(
    save: () => Promise<Saved>,
    { input, undo, goOn = () => jump(next) }: Saving<Input, Saved> = {},
  ) =>
    write(save, {
      goOn,
      undo,
      input: input && { step: name, values: input },
      onFailure: (error, hasLeft) => reportUnsaved(error, failureMessage, hasLeft),
    });

  return { kept, goOn, saveAndGoOn, isWriting };
};
