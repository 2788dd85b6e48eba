import { showInfoModal } from '@zq/components';

/** For customers who prepare something else by now, and must not take that for what was sent. */
export const showSentBefore = (message: string): void =>
  showInfoModal({ message, primaryButton: { text: 'J’ai compris' } });
