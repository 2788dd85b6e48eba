import { Routes } from '@/shared/navigation/routes';
import { PriReviveZoneName } from '@/web/adverts/zones';
import { WidgetRevive } from '../promotions/WidgetRevive';
import { ActionTileSwitch } from './ActionTileSwitch';
import type { WidgetProps } from './widgetFactory';

/** Widget for insurance: an advert, or a tile that leads to the page. */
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
