import { type Ref, useImperativeHandle, useRef } from 'react';
import { type ScrollView, type ScrollViewProps, TextInput, type View } from 'react-native';
import { isAndroid, isIos } from '../../core/platform';
import { useHeaderHeight } from '../../core/useHeaderHeight';

/**
 * Props for a scroll view that scrolls to the focused field when the focus moves or the keyboard takes room away.
 * A browser does that by itself.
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
        // Where not all of it fits, the top of the field wins. On iOS the header lies over the scroll view.
        const mostOffset = top - (isIos ? headerHeight : 0);
        const y = Math.max(Math.min(Math.max(offset, leastOffset), mostOffset), 0);
        if (y !== offset) scrollView.current?.scrollTo({ y });
      },
      () => {}, // the field belongs to another screen or to a sheet
    );
  };

  if (!isIos && !isAndroid) return { ref: scrollView };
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
