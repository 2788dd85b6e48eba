import type { ComponentType } from 'react';

import { AccordionsSection } from './sections/AccordionsSection';
import { AnimationsSection } from './sections/AnimationsSection';
import { ButtonsSection } from './sections/ButtonsSection';
import { CardsSection } from './sections/CardsSection';
import { ContentTilesSection } from './sections/ContentTilesSection';
import { ErrorsSection } from './sections/ErrorsSection';
import { FormsSection } from './sections/FormsSection';
import { HeadersSection } from './sections/HeadersSection';
import { IconsSection } from './sections/IconsSection';
import { MarkersSection } from './sections/MarkersSection';
import { MenusSection } from './sections/MenusSection';
import { ModalsSection } from './sections/ModalsSection';
import { PagesSection } from './sections/PagesSection';
import { PaletteSection } from './sections/PaletteSection';
import { TextsSection } from './sections/TextsSection';
import { ProgressSection } from './sections/ProgressSection';
import { InputsSection } from './sections/InputsSection';
import { CarouselSection } from './sections/CarouselSection';
import { OnboardingSection } from './sections/OnboardingSection';
import { WidgetsSection } from './sections/WidgetsSection';
import { HelpSection } from './sections/HelpSection';
import { TilesSection } from './sections/TilesSection';

/** What the gallery shows. */
export const sections: Record<string, ComponentType> = {
  palette: PaletteSection,
  texts: TextsSection,
  pages: PagesSection,
  buttons: ButtonsSection,
  accordions: AccordionsSection,
  errors: ErrorsSection,
  headers: HeadersSection,
  markers: MarkersSection,
  icons: IconsSection,
  forms: FormsSection,
  animations: AnimationsSection,
  progress: ProgressSection,
  inputs: InputsSection,
  carousel: CarouselSection,
  onboarding: OnboardingSection,
  widgets: WidgetsSection,
  modals: ModalsSection,
  tiles: TilesSection,
  contentTiles: ContentTilesSection,
  cards: CardsSection,
  menus: MenusSection,
  help: HelpSection,
};
