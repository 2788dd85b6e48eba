import { Wrapper } from '@zq/components';
import { memo } from 'react';
import { SyntheseProduit } from '@/accounts/synthese/SyntheseProduit';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes } from '@/shared/navigation/routes';
import { PriReviveZoneName } from '@/web/adverts/zones';
import { WidgetRevive } from '../promotions/WidgetRevive';
import { WidgetHeaderWithContextMenu } from '../widget-frame/WidgetHeaderWithContextMenu';
import { ActionTileSwitch } from './ActionTileSwitch';
import type { WidgetProps } from './widgetFactory';

/** Widget with the customer's loans, or with an advert if there are none. */
export const Prets = memo(({ config }: WidgetProps) => (
  <ActionTileSwitch type="PRET" config={config}>
    <Wrapper kind="large">
      <WidgetHeaderWithContextMenu config={config}>Emprunter</WidgetHeaderWithContextMenu>
      <SyntheseProduit
        prestationType="PRET"
        trackClick={() => trackClickHere('PretsAccount')}
        renderEmpty={(message) => (
          <WidgetRevive
            config={config}
            zoneName={PriReviveZoneName.PRI_WIDGET_EMPRUNTER}
            linkTo={Routes.EspacePrets}
            FallBackComponent={message}
          />
        )}
      />
    </Wrapper>
  </ActionTileSwitch>
));
