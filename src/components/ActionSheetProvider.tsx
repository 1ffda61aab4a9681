import { CoveredContext, iosActionSheet } from '@wren/device';
import { createContext, type PropsWithChildren, use, useCallback, useEffect, useMemo, useState } from 'react';
import { onAccountLeft } from '#/core/accountCleanup';
import { useOnScreenLeft } from '#/core/dialogs/useOnScreenLeft';
import { ActionSheet, type ActionSheetOptions } from './ActionSheet';

type OnChoice = (index: number) => void;

const ActionSheetContext = createContext({
  open: (_sheet: ActionSheetOptions, _onChoice: OnChoice) => {},
  close: () => {},
});

/** Returns the function that opens a sheet of choices. It closes once this screen is left or covered. */
export const useActionSheet = () => {
  const { open, close } = use(ActionSheetContext);
  useOnScreenLeft(close);
  return open;
};

/** The system's action sheet on iOS, our own elsewhere. It closes when the app locks or the patient changes. */
export const ActionSheetProvider = ({ children }: PropsWithChildren) => {
  const isCovered = use(CoveredContext);
  const [sheet, setSheet] = useState<ActionSheetOptions & { onChoice: OnChoice }>();

  const close = useCallback(() => {
    iosActionSheet?.dismissActionSheet();
    setSheet(undefined);
  }, []);

  useEffect(() => {
    if (isCovered) close();
  }, [close, isCovered]);
  useEffect(() => onAccountLeft(close), [close]);

  const open = useCallback(
    (options: ActionSheetOptions, onChoice: OnChoice) => {
      if (isCovered) return;
      if (iosActionSheet) iosActionSheet.showActionSheetWithOptions(options, onChoice);
      else setSheet({ ...options, onChoice });
    },
    [isCovered],
  );
  const actions = useMemo(() => ({ open, close }), [open, close]);

  const choose = (index: number) => {
    setSheet(undefined);
    sheet?.onChoice(index);
  };

  return (
    <ActionSheetContext value={actions}>
      {children}
      {sheet && <ActionSheet {...sheet} onChoice={choose} />}
    </ActionSheetContext>
  );
};
