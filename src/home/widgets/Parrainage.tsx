import { Routes } from '@/shared/navigation/routes';
import { PriReviveZoneName } from '@/web/adverts/zones';
import { WidgetRevive } from '../promotions/WidgetRevive';
import type { WidgetProps } from './widgetFactory';

/** Invites to recommend the bank, as long as it has something to say about that. */
export const Parrainage = ({ config }: WidgetProps) => (
  <WidgetRevive
    config={config}
    zoneName={PriReviveZoneName.PRI_WIDGET_PARRAINAGE}
    title="Parrainer"
    linkTo={Routes.Parrainage}
  />
);
