import { crashlytics } from '@zq/platform';
import { Component, type ReactNode } from 'react';

type Props = { onFailure: () => void; children: ReactNode };

/** A message that can't be drawn is closed as if the customer had done so: what lies beneath it stays. */
export class ModalBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error) {
    crashlytics.recordError(error, 'ModalBoundary');
    this.props.onFailure();
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
