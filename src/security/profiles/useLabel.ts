import { useCallback, useState } from 'react';

/** What a label field has last reported. It also reports while its screen is being drawn, so this follows a frame later. */
export const useLabel = (initial = '') => {
  const [label, setLabel] = useState(initial);
  const onLabelChange = useCallback(
    (reported: string) => void requestAnimationFrame(() => setLabel(reported)),
    [],
  );
  return [label, onLabelChange] as const;
};
