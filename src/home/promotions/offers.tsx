/*
 * Builds the widgets of the offers from short records. `offerWidget` turns a record into a
 * component that takes its content from `SPECIFIC_WIDGETS` and puts it inside an
 * `ActionTileSwitch`.
 */
import { memo } from 'react';
import { ActionTileSwitch } from '../widgets/ActionTileSwitch';
import type { WidgetProps } from '../widgets/widgetFactory';
import { SPECIFIC_WIDGETS } from './specificWidgets';
import { WidgetContent } from './WidgetContent';

type Offer = {
  type: Parameters<typeof ActionTileSwitch>[0]['type'];
  kind: keyof typeof SPECIFIC_WIDGETS;
  mainTitle: string;
  isColorReverse?: boolean;
};

/**
 * Call this at module level only. Each call creates a new component type, and React would mount
 * the widget again if that happened during a render.
 */
const offerWidget = ({ type, kind, ...look }: Offer) =>
  memo(({ config }: WidgetProps) => (
    <ActionTileSwitch type={type} config={config}>
      <WidgetContent config={config} widgetParams={SPECIFIC_WIDGETS[kind]} kind={kind} {...look} />
    </ActionTileSwitch>
  ));

export const Jovix = offerWidget({
  type: 'JOVIX',
  kind: 'jovix',
  mainTitle: 'Jovix',
  isColorReverse: true,
});

export const Bourse = offerWidget({
  type: 'BOURSE',
  kind: 'bourse',
  mainTitle: 'Bourse',
  isColorReverse: true,
});

/**
 * Without `isColorReverse`, `WidgetContent` uses its default of false and shows the text in the
 * regular colour.
 */
export const GestionConseil = offerWidget({
  type: 'GESTION_CONSEIL',
  kind: 'gestionConseil',
  mainTitle: 'Gestion conseil',
});

export const GestionDeleguee = offerWidget({
  type: 'GESTION_DELEGUEE',
  kind: 'gestionDeleguee',
  mainTitle: 'Gestion déléguée',
});

export const Patrimoine = offerWidget({
  type: 'PATRIMOINE',
  kind: 'patrimoine',
  mainTitle: 'Patrimoine',
  isColorReverse: true,
});

/** Offer for customers without a Pelagio contract. */
export const PelagioOffer = offerWidget({ type: 'PELAGIO', kind: 'pelagio', mainTitle: 'Pelagio' });
