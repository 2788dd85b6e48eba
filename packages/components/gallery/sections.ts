import type { ComponentType } from 'react';

import { ButtonsSection } from './ButtonsSection';
import { HeadersSection } from './HeadersSection';
import { IconsSection } from './IconsSection';
import { MarkersSection } from './MarkersSection';
import { PaletteSection } from './PaletteSection';
import { AnimationsSection } from './sections/AnimationsSection';
import { FormsSection } from './sections/FormsSection';
import { ModalsSection } from './sections/ModalsSection';
import { TilesSection } from './sections/TilesSection';
import { TextsSection } from './TextsSection';

/** What the gallery shows; `?section=` and a name show one of them alone. */
export const sections: Record<string, ComponentType> = {
  palette: PaletteSection,
  texts: TextsSection,
  buttons: ButtonsSection,
  headers: HeadersSection,
  markers: MarkersSection,
  icons: IconsSection,
  forms: FormsSection,
  animations: AnimationsSection,
  modals: ModalsSection,
  tiles: TilesSection,
};
