import { crashlytics, splashScreen } from '@zq/platform';
import { Component, type ReactNode } from 'react';
import { rootStore } from '@/shared/store/access';
import { waitForRetry } from './retry';

type Props = { children: ReactNode; fallback: ReactNode };

/**
 * Shows `fallback` if its children fail to render, and renders them again if the customer presses
 * "Réessayer". The cause may be damaged data, so a retry also empties the stores. Everything is then loaded
 * again.
 */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };
  private endWait = () => {};

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error) {
    crashlytics.recordError(error, 'ErrorBoundary');
    // If the start fails, the launch picture would otherwise stay over the message.
    splashScreen.hide();
    this.endWait();
    this.endWait = waitForRetry(() => {
      this.endWait();
      rootStore().reset();
      this.setState({ hasFailed: false });
    });
  }

  override componentWillUnmount() {
    this.endWait();
  }

  override render() {
    return this.state.hasFailed ? this.props.fallback : this.props.children;
  }
}
