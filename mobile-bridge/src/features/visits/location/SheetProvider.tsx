import { CoveredContext, iosActionSheet } from '@wren/device';
import { getSpaceFromToken, themedStyles, useTheme, WuiBottomSheet, WuiText } from '@wren/mobile-ui';
import { createContext, type PropsWithChildren, type ReactNode, use, useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

interface Sheet {
  title?: string;
  message?: string;
  options: string[];
  cancelButtonIndex: number;
  /** Indexed like the options. iOS shows none. */
  icons?: ReactNode[];
}

type OnChoice = (index?: number) => void;

const SheetContext = createContext<(sheet: Sheet, onChoice: OnChoice) => void>(() => {});

/** Returns a function that opens an action sheet. */
export const useSheet = () => use(SheetContext);

/**
 * The system's action sheet on iOS, the kit's bottom sheet elsewhere. Expo's action sheet ignores presses while it
 * animates, and for good once its animation is interrupted.
 */
export const SheetProvider = ({ children }: PropsWithChildren) => {
  const styles = getStylesWithTheme(useTheme().theme);
  const isLocked = use(CoveredContext);
  const [sheet, setSheet] = useState<Sheet & { onChoice: OnChoice }>();
  const [isOpen, setIsOpen] = useState(false);
  if (isLocked && isOpen) setIsOpen(false);

  useEffect(() => {
    if (isLocked) iosActionSheet?.dismissActionSheet();
  }, [isLocked]);

  const show = ({ icons, ...texts }: Sheet, onChoice: OnChoice) => {
    if (iosActionSheet) return iosActionSheet.showActionSheetWithOptions(texts, onChoice);
    setSheet({ ...texts, icons, onChoice });
    setIsOpen(true);
  };

  const choose = (index: number) => {
    // The sheet still receives presses while it fades out.
    if (isOpen) sheet?.onChoice(index);
    setIsOpen(false);
  };

  return (
    <SheetContext value={show}>
      {children}
      <WuiBottomSheet isOpen={isOpen} handleClose={() => setIsOpen(false)}>
        {sheet?.title && <WuiText role="heading" text={sheet.title} textVariant="font-heading-3" />}
        {sheet?.message && <WuiText text={sheet.message} style={styles.message} />}
        {sheet?.options.map((option, index) => (
          <Pressable key={option} role="button" onPress={() => choose(index)} style={styles.option}>
            {sheet.icons?.[index]}
            <WuiText text={option} />
          </Pressable>
        ))}
      </WuiBottomSheet>
    </SheetContext>
  );
};

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    message: { color: colors['color-text-secondary'], marginBottom: getSpaceFromToken(spacing['space-60']) },
    option: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: getSpaceFromToken(spacing['space-60']),
      minHeight: 48,
    },
  }),
);
