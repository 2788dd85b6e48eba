import { crashlytics } from '@zq/platform';
import { Component, type ReactNode } from 'react';

type Props = { onFailure: () => void; children: ReactNode };

/** Closes a modal that fails to render, as if the customer had closed it. The screen below stays. */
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
