/*
 * Draws an `ActionTile` whose press is reported first and then opens `route`. The texts and the
 * icon pass through to the tile unchanged.
 */
import { useNavigation } from '@react-navigation/native';
import { ActionTile, Wrapper } from '@zq/components';
import type { ComponentProps } from 'react';
import type { Navigation, RouteName } from '@/shared/navigation/routes';
import type { WidgetRecord } from '../widgetConfiguration';
import { useTrackOpenWidget } from './useTrackOpenWidget';
import { WidgetHeaderWithContextMenu } from './WidgetHeaderWithContextMenu';

type Props = Pick<ComponentProps<typeof ActionTile>, 'Icon' | 'titleText' | 'subTitleText'> & {
  /** Record of the widget. Without it, the tile has no header, and presses aren't reported. */
  config?: WidgetRecord;
  /**
   * The header needs both this and `config`; if either is missing, or this is empty, only the tile
   * is drawn.
   */
  headerTitle?: string;
  route: RouteName;
  showMenuConfigureAccounts?: boolean;
};

/** Widget that only leads to a page. */
export const ActionTileWidget = ({
  config,
  headerTitle,
  route,
  showMenuConfigureAccounts = false,
  ...tile
}: Props) => {
  const navigation = useNavigation<Navigation>();
  // Hooks must run on each render, so this one is called without a `config` too. The function it
  // returns then does nothing.
  const trackOpenWidget = useTrackOpenWidget(config);

  const open = () => {
    trackOpenWidget();
    navigation.navigate(route);
  };

  return (
    <>
      {config && headerTitle && (
        <WidgetHeaderWithContextMenu config={config} showMenuConfigureAccounts={showMenuConfigureAccounts}>
          {headerTitle}
        </WidgetHeaderWithContextMenu>
      )}
      <Wrapper marginHorizontal={12}>
        <ActionTile {...tile} onPress={open} />
      </Wrapper>
    </>
  );
};
