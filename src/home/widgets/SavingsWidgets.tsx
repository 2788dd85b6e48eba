/*
 * Draws two savings widgets with the same header and summary; `Epargne` adds a tile about pensions
 * and an advert. Both are memoized, so a new render of their parent reaches them only if a prop
 * has changed.
 */
import { Wrapper } from '@zq/components';
import { memo } from 'react';
import { SyntheseEpargne } from '@/accounts/synthese/SyntheseEpargne';
import { ReviveZone } from '@/web/adverts/ReviveZone';
import { PriReviveZoneName } from '@/web/adverts/zones';
import { WidgetHeaderWithContextMenu } from '../widget-frame/WidgetHeaderWithContextMenu';
import { VelbrioTile } from './VelbrioTile';
import type { WidgetProps } from './widgetFactory';

/**
 * The pension tile draws nothing for customers without the right for it, and then the advert
 * follows the summary directly.
 */
export const Epargne = memo(({ config }: WidgetProps) => (
  <Wrapper kind="large">
    <WidgetHeaderWithContextMenu config={config}>Épargner</WidgetHeaderWithContextMenu>
    <SyntheseEpargne />
    <VelbrioTile />
    <ReviveZone
      reviveZoneName={PriReviveZoneName.PRI_HOME_EPARGNER_CORE_PAGE}
      centered
      closable={false}
      shouldTrackDisplay={false}
    />
  </Wrapper>
));

/** Savings widget for customers of the private bank. */
export const Investir = memo(({ config }: WidgetProps) => (
  <Wrapper kind="large">
    <WidgetHeaderWithContextMenu config={config}>Investir</WidgetHeaderWithContextMenu>
    <SyntheseEpargne />
  </Wrapper>
));
