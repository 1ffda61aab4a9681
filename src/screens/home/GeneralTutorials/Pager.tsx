import { Children, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

export interface PagerHandle {
  setPage(page: number): void;
}

interface PagerProps {
  children: ReactNode;
  onPageSelected: (page: number) => void;
  ref?: Ref<PagerHandle>;
}

/** Pages side by side, one on screen at a time. */
export const Pager = ({ children, onPageSelected, ref }: PagerProps) => {
  const scroller = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  useImperativeHandle(ref, () => ({ setPage: page => scroller.current?.scrollTo({ x: page * width }) }));

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onScroll={({ nativeEvent }) => width && onPageSelected(Math.round(nativeEvent.contentOffset.x / width))}
    >
      {Children.map(children, page => (
        <View style={[styles.page, { width }]}>{page}</View>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({ page: { height: '100%' } });
