import { type Ref, useImperativeHandle, useRef } from 'react';
import { type ScrollView, type ScrollViewProps, TextInput, type View, type ViewStyle } from 'react-native';
import { isAndroid, isIos } from '#/core/platform';
import { useHeaderHeight } from '#/core/useHeaderHeight';

/**
 * `ScrollView` props that keep the focused field in view when the focus moves or the keyboard opens. Browsers
 * do this by themselves, and need to know only about the space below the field.
 */
export const useRevealFocusedField = (extraScrollHeight: number, forwardedRef?: Ref<ScrollView>) => {
  const headerHeight = useHeaderHeight();
  const scrollView = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const viewport = useRef({ offset: 0, height: 0 });
  useImperativeHandle(forwardedRef, () => scrollView.current!);

  const reveal = () => {
    if (!content.current) return;
    TextInput.State.currentlyFocusedInput()?.measureLayout(
      content.current,
      (_left, top, _width, fieldHeight) => {
        const { offset, height } = viewport.current;
        const leastOffset = top + fieldHeight + extraScrollHeight - height;
        // If the field doesn't fit, keep its top visible. On iOS the header overlays the scroll view.
        const mostOffset = top - (isIos ? headerHeight : 0);
        const y = Math.max(Math.min(Math.max(offset, leastOffset), mostOffset), 0);
        if (y !== offset) scrollView.current?.scrollTo({ y });
      },
      () => {}, // the field belongs to another screen or to a sheet
    );
  };

  if (!isIos && !isAndroid) {
    return { ref: scrollView, style: { scrollPaddingBottom: extraScrollHeight } as ViewStyle };
  }
  return {
    ref: scrollView,
    innerViewRef: content as ScrollViewProps['innerViewRef'],
    onFocus: reveal,
    onLayout: ({ nativeEvent }) => {
      viewport.current.height = nativeEvent.layout.height;
      reveal();
    },
    onScroll: ({ nativeEvent }) => {
      viewport.current.offset = nativeEvent.contentOffset.y;
    },
  } satisfies ScrollViewProps & { ref: Ref<ScrollView> };
};
