import { useCallback, useState } from 'react';

/**
 * Returns `[label, onLabelChange]` for a label field. The field also reports its name while the screen
 * renders, so the state changes only a frame later.
 */
export const useLabel = (initial = '') => {
  const [label, setLabel] = useState(initial);
  const onLabelChange = useCallback(
    (reported: string) => void requestAnimationFrame(() => setLabel(reported)),
    [],
  );
  return [label, onLabelChange] as const;
};
