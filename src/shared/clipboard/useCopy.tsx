import { Toast, ToastMessage } from '@zq/components';
import { clipboard } from '@zq/platform';
import { useState } from 'react';

/** Puts a text on the clipboard under a name. The confirmation is drawn last, over the screen. */
export const useCopy = () => {
  const [copied, setCopied] = useState({ name: '', count: 0 });

  const copy = async (name: string, text: string) => {
    if (await clipboard.setText(text)) {
      setCopied(({ count }) => ({ name, count: count + 1 }));
    } else {
      // What the clipboard still holds could be the details of somebody else.
      ToastMessage.show({
        type: 'error',
        text1: 'Une erreur est survenue. Veuillez réessayer ultérieurement.',
      });
    }
  };

  const confirmation = copied.name !== '' && (
    // Each has a way of its own: the one before may be leaving.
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
