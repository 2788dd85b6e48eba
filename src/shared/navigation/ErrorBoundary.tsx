import { crashlytics, splashScreen } from '@zq/platform';
import { Component, type ReactNode } from 'react';
import { rootStore } from '@/shared/store/access';
import { waitForRetry } from './retry';

type Props = { children: ReactNode; fallback: ReactNode };

/**
 * Catches whatever fails to draw below it, and draws it anew when the customer tries again. What it drew may have been
 * damaged data, which the stores would give it for ever: they are emptied, so that everything is loaded again.
 */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };
  private endWait = () => {};

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error) {
    crashlytics.recordError(error, 'ErrorBoundary');
    // A start that fails would leave the launch picture over the message.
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
