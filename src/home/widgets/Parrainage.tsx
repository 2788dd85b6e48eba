import { Routes } from '@/shared/navigation/routes';
import { PriReviveZoneName } from '@/web/adverts/zones';
import { WidgetRevive } from '../promotions/WidgetRevive';
import type { WidgetProps } from './widgetFactory';

/** Widget with an advert that invites customers to recommend the bank. */
export const Parrainage = ({ config }: WidgetProps) => (
  <WidgetRevive
    config={config}
    zoneName={PriReviveZoneName.PRI_WIDGET_PARRAINAGE}
    title="Parrainer"
    linkTo={Routes.Parrainage}
  />
);
