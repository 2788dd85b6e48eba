import { Routes } from '@/shared/navigation/routes';
import { PriReviveZoneName } from '@/web/adverts/zones';
import { WidgetRevive } from '../promotions/WidgetRevive';
import { ActionTileSwitch } from './ActionTileSwitch';
import type { WidgetProps } from './widgetFactory';

/** The bank's insurances: the way to their page, or an advert for one of them. */
export const Assurance = ({ config }: WidgetProps) => (
  <ActionTileSwitch type="ASSURANCE" config={config}>
    <WidgetRevive
      config={config}
      zoneName={PriReviveZoneName.PRI_WIDGET_ASSURANCE}
      title="Assurer"
      linkTo={Routes.Assurance}
    />
  </ActionTileSwitch>
);
