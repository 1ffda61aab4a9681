import { Children, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';

export interface PagerHandle {
  setPage(page: number): void;
}

interface PagerProps {
  children: ReactNode;
  onPageSelected: (page: number) => void;
  ref?: Ref<PagerHandle>;
}

/** A horizontal pager. */
export const Pager = ({ children, onPageSelected, ref }: PagerProps) => {
  const scroller = useRef<ScrollView>(null);
  // The window's size until the first layout: with none, each letter would briefly get a line of its own.
  const [{ width, height }, setSize] = useState<{ width: number; height: number }>(useWindowDimensions());
  useImperativeHandle(ref, () => ({ setPage: page => scroller.current?.scrollTo({ x: page * width }) }));

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      onScroll={({ nativeEvent }) => width && onPageSelected(Math.round(nativeEvent.contentOffset.x / width))}
    >
      {Children.map(children, page => (
        <View style={{ width, height }}>{page}</View>
      ))}
    </ScrollView>
  );
};
