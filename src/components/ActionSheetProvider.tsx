import { CoveredContext, iosActionSheet } from '@wren/device';
import {
  createContext,
  type PropsWithChildren,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { onAccountLeft } from '#/core/accountCleanup';
import { ActionSheet, type ActionSheetOptions } from './ActionSheet';

type OnChoice = (index: number) => void;

const ActionSheetContext = createContext<(sheet: ActionSheetOptions, onChoice: OnChoice) => void>(() => {});

/** Returns the function that opens a sheet of choices. */
export const useActionSheet = () => use(ActionSheetContext);

/** The system's action sheet on iOS, our own elsewhere. It closes when the app locks or the patient changes. */
export const ActionSheetProvider = ({ children }: PropsWithChildren) => {
  const isCovered = use(CoveredContext);
  const isSystemSheetOpen = useRef(false);
  const [sheet, setSheet] = useState<ActionSheetOptions & { onChoice: OnChoice }>();

  const close = useEffectEvent(() => {
    if (isSystemSheetOpen.current) iosActionSheet?.dismissActionSheet();
    isSystemSheetOpen.current = false;
    setSheet(undefined);
  });

  useEffect(() => {
    if (isCovered) close();
  }, [isCovered]);
  useEffect(() => onAccountLeft(() => close()), []);

  const show = (options: ActionSheetOptions, onChoice: OnChoice) => {
    if (isCovered) return;
    if (!iosActionSheet) return setSheet({ ...options, onChoice });
    isSystemSheetOpen.current = true;
    iosActionSheet.showActionSheetWithOptions(options, index => {
      isSystemSheetOpen.current = false;
      onChoice(index);
    });
  };

  const choose = (index: number) => {
    setSheet(undefined);
    sheet?.onChoice(index);
  };

  return (
    <ActionSheetContext value={show}>
      {children}
      {sheet && <ActionSheet {...sheet} onChoice={choose} />}
    </ActionSheetContext>
  );
};
