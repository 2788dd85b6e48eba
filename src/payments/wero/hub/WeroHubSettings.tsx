/*
 * Renders the settings section of the hub: one tile that passes its press on to the parent. The
 * section is named `WeroParametre`, the same name as the last step in `tourSteps.ts`.
 */
import { Icon, Wrapper } from '@zq/components';
import { HubSection } from './HubSection';
import { WeroHubTile } from './WeroHubTile';

type Props = { inFocus: () => void; onPressLink: () => void };

export const WeroHubSettings = ({ inFocus, onPressLink }: Props) => (
  <HubSection name="WeroParametre" title="Mes Paramètres Wero" inFocus={inFocus}>
    <WeroHubTile
      leftElement={<Icon name="ico_settings" size={32} />}
      title="Comptes et profils"
      onPress={onPressLink}
    />
    <Wrapper marginVertical={8} />
  </HubSection>
);
