import type { ComponentType } from 'react';
import { AccordionsSection } from './sections/AccordionsSection';
import { AnimationsSection } from './sections/AnimationsSection';
import { ButtonsSection } from './sections/ButtonsSection';
import { CardsSection } from './sections/CardsSection';
import { CarouselSection } from './sections/CarouselSection';
import { ContentTilesSection } from './sections/ContentTilesSection';
import { ErrorsSection } from './sections/ErrorsSection';
import { FormsSection } from './sections/FormsSection';
import { HeadersSection } from './sections/HeadersSection';
import { HelpSection } from './sections/HelpSection';
import { IconsSection } from './sections/IconsSection';
import { InputsSection } from './sections/InputsSection';
import { LayoutSection } from './sections/LayoutSection';
import { MarkersSection } from './sections/MarkersSection';
import { MenusSection } from './sections/MenusSection';
import { ModalsSection } from './sections/ModalsSection';
import { OnboardingSection } from './sections/OnboardingSection';
import { PagesSection } from './sections/PagesSection';
import { PaletteSection } from './sections/PaletteSection';
import { ProgressSection } from './sections/ProgressSection';
import { SheetsSection } from './sections/SheetsSection';
import { TextsSection } from './sections/TextsSection';
import { TilesSection } from './sections/TilesSection';
import { UseFormSection } from './sections/UseFormSection';
import { WidgetsSection } from './sections/WidgetsSection';

/** Sections of the gallery, by their names in the address. */
export const sections: Record<string, ComponentType> = {
  palette: PaletteSection,
  texts: TextsSection,
  layout: LayoutSection,
  pages: PagesSection,
  buttons: ButtonsSection,
  accordions: AccordionsSection,
  errors: ErrorsSection,
  headers: HeadersSection,
  markers: MarkersSection,
  icons: IconsSection,
  forms: FormsSection,
  useForm: UseFormSection,
  animations: AnimationsSection,
  progress: ProgressSection,
  inputs: InputsSection,
  carousel: CarouselSection,
  onboarding: OnboardingSection,
  widgets: WidgetsSection,
  modals: ModalsSection,
  sheets: SheetsSection,
  tiles: TilesSection,
  contentTiles: ContentTilesSection,
  cards: CardsSection,
  menus: MenusSection,
  help: HelpSection,
};
