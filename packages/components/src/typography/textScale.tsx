import { createContext, useContext, useMemo, type ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { fitText, getMaxFontSizeMultiplier, type Look } from '../theme';

type TextScale = {
  /** Factor by which text is enlarged, from 1 to the application's maximum. */
  enlargement: number;
  windowWidth: number;
};

const TextScale = createContext<TextScale>({ enlargement: 1, windowWidth: 0 });

/**
 * Passes on to all texts how far they are enlarged. On an iPhone, customers can change this while the
 * application is open.
 */
export const TextScaleProvider = ({ children }: { children: ReactNode }) => {
  const { width: windowWidth } = useWindowDimensions();
  const enlargement = Math.max(1, getMaxFontSizeMultiplier());
  const scale = useMemo(() => ({ enlargement, windowWidth }), [enlargement, windowWidth]);
  return <TextScale value={scale}>{children}</TextScale>;
};

/** Returns the enlargement and the width of the window, for a text that must fit into it. */
export const useTextScale = (): TextScale => useContext(TextScale);

/** Returns the factor by which text is enlarged, from 1 to the application's maximum. */
export const useEnlargement = (): number => useTextScale().enlargement;

export const useIsTextEnlarged = (): boolean => useEnlargement() > 1;

/**
 * Returns the number of lines for a text that has one line at the phone's normal text size. Enlarged text needs
 * more lines for the same words.
 */
export const useLineLimit = (): number => Math.ceil(2 * useEnlargement() - 1);

/** Returns the largest size at which a text fits into this number of lines (`fitText`). */
export const useFittedText = (text: string | null | undefined, look: Look, room: number, lines?: number) =>
  fitText(useEnlargement(), text, look, room, lines);
