import { crashLog } from '@wren/device';
import { Component, type PropsWithChildren } from 'react';
import { ErrorMessage } from './partial/ErrorMessage';

/** Catches a screen's render errors and offers a retry. */
export class ErrorBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: Error) {
    crashLog.recordError(error);
  }

  render() {
    if (this.state.hasFailed) return <ErrorMessage onPress={() => this.setState({ hasFailed: false })} />;
    return this.props.children;
  }
}
