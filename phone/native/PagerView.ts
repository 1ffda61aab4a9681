import { Component, createElement } from 'react';
import type { PagerViewProps } from 'react-native-pager-view';

/**
 * Renders every page, and reports a page as selected as soon as it is set. A class, like the real one: `Animated`
 * looks up the native view behind its ref.
 */
export class PagerView extends Component<PagerViewProps> {
  setPage = (position: number) => this.props.onPageSelected?.({ nativeEvent: { position } } as never);
  setPageWithoutAnimation = this.setPage;
  setScrollEnabled() {}

  render() {
    return createElement('PagerView', this.props);
  }
}
