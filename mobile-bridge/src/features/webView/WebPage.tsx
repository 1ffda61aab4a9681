import { WebFrame } from '@wren/device';
import { BottomInset, KeyboardAvoider } from '@wren/mobile-ui';
import type { ComponentProps } from 'react';
import { Platform } from 'react-native';

type WebPageProps = ComponentProps<typeof WebFrame> & {
  /** The screen already insets its bottom edge. */
  isInSafeArea?: boolean;
};

/** A web page that fills its screen. On Android the keyboard and the navigation bar would cover its end. */
export const WebPage = ({ isInSafeArea, ...frame }: WebPageProps) => (
  <>
    <KeyboardAvoider>
      <WebFrame {...frame} />
    </KeyboardAvoider>
    {Platform.OS === 'android' && !isInSafeArea && <BottomInset />}
  </>
);
