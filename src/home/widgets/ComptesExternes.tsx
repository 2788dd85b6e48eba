import { Wrapper } from '@zq/components';
import { memo } from 'react';
import { ExternalAccountSynthesis } from '@/accounts/external/ExternalAccountSynthesis';
import { remoteConfig } from '@/shared/remote-config';
import { WidgetHeaderWithContextMenu } from '../widget-frame/WidgetHeaderWithContextMenu';
import type { WidgetProps } from './widgetFactory';

/** Widget with the customer's accounts at other banks. */
export const ComptesExternes = memo(
  ({ config }: WidgetProps) =>
    remoteConfig.getBoolean('external_account_enabled') && (
      <Wrapper kind="large">
        <WidgetHeaderWithContextMenu config={config} showAddBank>
          Comptes externes
        </WidgetHeaderWithContextMenu>
        <ExternalAccountSynthesis isFromWidget />
      </Wrapper>
    ),
);
