import { Wrapper } from '@zq/components';
import { useFocusDataStore } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { memo } from 'react';
import { LoadingService } from '@/accounts/loading/placeholders';
import { RemoteContent } from '@/accounts/loading/RemoteContent';
import { remoteConfig } from '@/shared/remote-config';
import { useStores } from '@/shared/store/access';
import { useTrackOpenWidget } from '../widget-frame/useTrackOpenWidget';
import { WidgetHeaderWithContextMenu } from '../widget-frame/WidgetHeaderWithContextMenu';
import { ActionTileSwitch } from '../widgets/ActionTileSwitch';
import type { WidgetProps } from '../widgets/widgetFactory';
import type { CarboInfoAnswer } from './services';
import { CarboActivationTile, CarboDynamicTile, CarboStaticTile } from './statusTiles';

/**
 * Widget with the carbon footprint of the customer's purchases, or with an invitation to activate the
 * service.
 */
export const CarboWidget = memo(({ config }: WidgetProps) => {
  const trackOpenWidget = useTrackOpenWidget(config);
  return (
    <ActionTileSwitch type="CARBO" config={config}>
      <Wrapper kind="large">
        <WidgetHeaderWithContextMenu config={config} showMenuConfigureAccounts={false}>
          Mon empreinte Carbone
        </WidgetHeaderWithContextMenu>
        {remoteConfig.getBoolean('widget_carbo_enabled') ? (
          <CarboInfo onPress={trackOpenWidget} />
        ) : (
          <CarboActivationTile onPress={trackOpenWidget} />
        )}
      </Wrapper>
    </ActionTileSwitch>
  );
});

type Props = { onPress: () => void };

const CarboInfo = observer(({ onPress }: Props) => {
  const { carboInfoDataStore } = useStores();
  const [info, reload] = useFocusDataStore(carboInfoDataStore, ({ donnees }) => donnees);
  return (
    <RemoteContent data={info} reload={reload} Loading={LoadingService}>
      {(data) => data && <CarboStatusContent data={data} onPress={onPress} />}
    </RemoteContent>
  );
});

const CarboStatusContent = ({ data, onPress }: Props & { data: NonNullable<CarboInfoAnswer['donnees']> }) => {
  const { infosCampagneCarboneStatus, consommationCarbone, redirectTo } = data;
  switch (infosCampagneCarboneStatus) {
    case 'DYNAMIQUE':
      return <CarboDynamicTile score={consommationCarbone} redirectTo={redirectTo} onPress={onPress} />;
    case 'STATIQUE':
      return <CarboStaticTile redirectTo={redirectTo} onPress={onPress} />;
    case 'NON_ELIGIBLE':
    case 'NON_DEFINI':
      return <CarboActivationTile onPress={onPress} />;
    default:
      return null;
  }
};
