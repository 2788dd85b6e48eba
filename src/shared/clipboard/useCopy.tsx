import { Toast, ToastMessage } from '@zq/components';
import { clipboard } from '@zq/platform';
import { useState } from 'react';

/**
 * Returns `[copy, confirmation]`. `copy` puts a text on the clipboard. Render `confirmation` last, so that it
 * lies over the screen.
 */
export const useCopy = () => {
  const [copied, setCopied] = useState({ name: '', count: 0 });

  const copy = async (name: string, text: string) => {
    if (await clipboard.setText(text)) {
      setCopied(({ count }) => ({ name, count: count + 1 }));
    } else {
      // The clipboard still contains an older text, which could be somebody else's bank details.
      ToastMessage.show({
        type: 'error',
        text1: 'Une erreur est survenue. Veuillez réessayer ultérieurement.',
      });
    }
  };

  const confirmation = copied.name !== '' && (
    // A new key for each message, because the previous one may still be sliding out.
    <Toast
      key={copied.count}
      message={`${copied.name} copié`}
      isVisible
      toValue={15}
      defaultPosition={70}
      onEnd={() => setCopied(({ count }) => ({ name: '', count }))}
    />
  );
  return [copy, confirmation] as const;
};
