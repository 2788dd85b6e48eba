import { Wrapper } from '@zq/components';
import { memo } from 'react';
import { SyntheseProduit } from '@/accounts/synthese/SyntheseProduit';
import { ReviveZone } from '@/web/adverts/ReviveZone';
import { PriReviveZoneName } from '@/web/adverts/zones';
import { WidgetHeaderWithContextMenu } from '../widget-frame/WidgetHeaderWithContextMenu';
import type { WidgetProps } from './widgetFactory';

/** Widget with the current accounts. Customers can't hide it. */
export const CurrentAccountsWidget = memo(({ config }: WidgetProps) => (
  <Wrapper kind="large">
    <WidgetHeaderWithContextMenu config={config} showMenuHideWidget={false} showMenuBudgetManagement>
      Mes comptes courants
    </WidgetHeaderWithContextMenu>
    <SyntheseProduit prestationType="COMPTE_A_VUE" />
    <ReviveZone
      reviveZoneName={PriReviveZoneName.PRI_HOME_COMPTES_COURANTS}
      closable={false}
      marginVertical
      shouldTrackDisplay={false}
      shrinkForTablet={0.4}
    />
  </Wrapper>
));
