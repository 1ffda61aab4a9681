import { KeyboardAvoider } from '@wren/mobile-ui';
import type { ReactNode } from 'react';
import { RootView, type RootViewProps } from '#/components/base/RootView';
import { useRevealFocusedField } from './useRevealFocusedField';

interface FormFrameProps extends Omit<RootViewProps, 'scrollable' | 'onLayout' | 'onScroll' | 'onFocus'> {
  /** Pinned below the fields and above the keyboard; usually `BottomButtons`. */
  bottomBar?: ReactNode;
  /** Extra space below the focused field, for its error or suggestions. */
  extraScrollHeight?: number;
}

/** The root of a screen with text fields: a `RootView` whose focused field stays clear of the keyboard. */
export const FormFrame = ({ bottomBar, extraScrollHeight = 50, ref, ...rest }: FormFrameProps) => {
  const scrollProps = useRevealFocusedField(extraScrollHeight, ref);

  return (
    <KeyboardAvoider>
      <RootView keyboardShouldPersistTaps="handled" {...rest} {...scrollProps} />
      {bottomBar}
    </KeyboardAvoider>
  );
};
