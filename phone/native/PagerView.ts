import { createElement, type Ref, useImperativeHandle } from 'react';
import type { PagerViewProps } from 'react-native-pager-view';

/** Renders every page, and reports a page as selected as soon as it is set. */
export const PagerView = ({ ref, ...props }: PagerViewProps & { ref?: Ref<object> }) => {
  const setPage = (position: number) => props.onPageSelected?.({ nativeEvent: { position } } as never);
  useImperativeHandle(ref, () => ({ setPage, setPageWithoutAnimation: setPage, setScrollEnabled() {} }));
  return createElement('PagerView', props);
};
