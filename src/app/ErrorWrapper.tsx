import { crashlytics } from '@zq/platform';
import { Component, type ReactNode } from 'react';
import { FallbackComponent } from './FallbackComponent';

type Props = { children: ReactNode; isActive?: boolean };

/** Catches whatever fails to draw below it, and lets the customer try again. */
export class ErrorWrapper extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error) {
    crashlytics.recordError(error, 'ErrorBoundary');
  }

  override render() {
    const { children, isActive = true } = this.props;
    if (!isActive || !this.state.hasFailed) {
      return children;
    }
    return <FallbackComponent resetError={() => this.setState({ hasFailed: false })} />;
  }
}
