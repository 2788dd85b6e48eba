import { Icon, Wrapper } from '@zq/components';
import { remoteConfig } from '@/remote-config';
import { Routes } from '@/navigation/routes';
import { ActionTileWidget } from '../widget-frame/ActionTileWidget';
import type { WidgetProps } from './widgetFactory';

/** The bank's insurances. */
export const Assurance = ({ config }: WidgetProps) =>
  remoteConfig.getBoolean('widget_assurance_action_tile_enabled') ? (
    <Wrapper kind="large">
      <ActionTileWidget
        config={config}
        headerTitle="Assurer"
        Icon={InsuranceIcon}
        titleText="Nos solutions"
        subTitleText="Pour vous protéger au quotidien"
        route={Routes.Assurance}
      />
    </Wrapper>
  ) : null;

const InsuranceIcon = () => <Icon name="ico_insurance" size={32} />;
