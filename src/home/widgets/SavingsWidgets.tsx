import { Wrapper } from '@zq/components';
import { memo } from 'react';
import { SyntheseEpargne } from '@/accounts/synthese/SyntheseEpargne';
import { WidgetHeaderWithContextMenu } from '../widget-frame/WidgetHeaderWithContextMenu';
import type { WidgetProps } from './widgetFactory';

const savingsWidget = (title: string) =>
  memo(({ config }: WidgetProps) => (
    <Wrapper kind="large">
      <WidgetHeaderWithContextMenu config={config}>{title}</WidgetHeaderWithContextMenu>
      <SyntheseEpargne />
    </Wrapper>
  ));

export const Epargne = savingsWidget('Épargner');

/** The private bank's word for the same. */
export const Investir = savingsWidget('Investir');
