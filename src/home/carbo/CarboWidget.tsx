/*
 * Decides what the carbon widget shows. A remote setting picks either a plain invitation, which
 * loads nothing, or a variant that loads the footprint on focus once the accounts are there. The
 * status in the loaded data then selects the tile. Both variants share one frame with the title
 * and menu, and the press handler made at the top is handed down to whichever tile is drawn.
 */
import { RemoteContent, Wrapper } from '@zq/components';
import { RemoteData, useFocusDataStore } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { memo, type ReactNode } from 'react';
import { LoadingService } from '@/accounts/loading/placeholders';
import { remoteConfig } from '@/shared/remote-config';
import { useStores } from '@/shared/store/access';
import { useAccountsFirst } from '../useAccountsFirst';
import { useTrackOpenWidget } from '../widget-frame/useTrackOpenWidget';
import { WidgetHeaderWithContextMenu } from '../widget-frame/WidgetHeaderWithContextMenu';
import type { WidgetRecord } from '../widgetConfiguration';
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
  // Choosing between two components, instead of branching inside one, keeps the loading hooks out
  // of the invitation and the order of hooks stable in each.
  const Content = remoteConfig.getBoolean('widget_carbo_enabled') ? CarboInfo : CarboInvitation;
  return (
    <ActionTileSwitch type="CARBO" config={config}>
      <Content config={config} onPress={trackOpenWidget} />
    </ActionTileSwitch>
  );
});

type Press = { onPress: () => void };
type Props = Press & { config: WidgetRecord };

const CarboInvitation = ({ config, onPress }: Props) => (
  <CarboFrame config={config}>
    <CarboActivationTile onPress={onPress} />
  </CarboFrame>
);

/**
 * Must be an observer, because it reads `hasData()` from the store while rendering.
 */
const CarboInfo = observer(({ config, onPress }: Props) => {
  const { carboInfoDataStore } = useStores();
  const [areAccountsThere, haveAccountsFailed] = useAccountsFirst();
  // The loaded data stay on screen while the accounts load again.
  const isEnabled = areAccountsThere || carboInfoDataStore.hasData();
  // The last argument holds the request back. On a first visit with the accounts still loading,
  // both parts of `isEnabled` are false and nothing is fetched yet.
  const [info, reload] = useFocusDataStore(
    carboInfoDataStore,
    ({ donnees }) => donnees,
    undefined,
    isEnabled,
  );
  // If the accounts failed before the footprint was ever requested, the wait would never end, so
  // the widget disappears with its title. Once there is data or an error of its own, the frame
  // stays.
  return RemoteData.isInitial(info) && haveAccountsFailed ? null : (
    <CarboFrame config={config}>
      <RemoteContent data={info} reload={reload} Loading={LoadingService}>
        {(data) => data && <CarboStatusContent data={data} onPress={onPress} />}
      </RemoteContent>
    </CarboFrame>
  );
});

const CarboFrame = ({ config, children }: { config: WidgetRecord; children: ReactNode }) => (
  <Wrapper kind="large">
    <WidgetHeaderWithContextMenu config={config} showMenuConfigureAccounts={false}>
      Mon empreinte Carbone
    </WidgetHeaderWithContextMenu>
    {children}
  </Wrapper>
);

/**
 * Gets data only after a successful load, since `RemoteContent` handles the other states and the
 * caller skips an empty answer.
 */
const CarboStatusContent = ({ data, onPress }: Press & { data: NonNullable<CarboInfoAnswer['donnees']> }) => {
  const { infosCampagneCarboneStatus, consommationCarbone, redirectTo } = data;
  switch (infosCampagneCarboneStatus) {
    // The only status that passes on a score. If it is missing or 0, the tile receives it as it
    // is.
    case 'DYNAMIQUE':
      return <CarboDynamicTile score={consommationCarbone} redirectTo={redirectTo} onPress={onPress} />;
    case 'STATIQUE':
      return <CarboStaticTile redirectTo={redirectTo} onPress={onPress} />;
    // Both statuses lead to the same invitation as when the remote setting is off.
    case 'NON_ELIGIBLE':
    case 'NON_DEFINI':
      return <CarboActivationTile onPress={onPress} />;
    // An unknown or missing status leaves just the title and menu of the frame, with no tile
    // below.
    default:
      return null;
  }
};
