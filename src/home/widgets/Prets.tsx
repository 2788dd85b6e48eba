import { Icon, Wrapper } from '@zq/components';
import { memo } from 'react';
import { SyntheseProduit } from '@/accounts/synthese/SyntheseProduit';
import { trackClickHere } from '@/accounts/trackClickHere';
import { remoteConfig } from '@/remote-config';
import { Routes } from '@/navigation/routes';
import { ActionTileWidget } from '../widget-frame/ActionTileWidget';
import { WidgetHeaderWithContextMenu } from '../widget-frame/WidgetHeaderWithContextMenu';
import type { WidgetProps } from './widgetFactory';

/** The customer's loans, or the way to the page that offers some. */
export const Prets = memo(({ config }: WidgetProps) => (
  <Wrapper kind="large">
    {remoteConfig.getBoolean('widget_prets_action_tile_enabled') ? (
      <ActionTileWidget
        config={config}
        headerTitle="Crédit"
        Icon={LoansIcon}
        titleText="Financer mes projets"
        subTitleText="Trouver le financement adapté"
        route={Routes.EspacePrets}
      />
    ) : (
      <>
        <WidgetHeaderWithContextMenu config={config}>Emprunter</WidgetHeaderWithContextMenu>
        <SyntheseProduit prestationType="PRET" trackClick={() => trackClickHere('PretsAccount')} />
      </>
    )}
  </Wrapper>
));

const LoansIcon = () => <Icon name="ico_loans" size={32} />;
