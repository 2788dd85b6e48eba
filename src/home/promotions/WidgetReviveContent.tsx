/*
 * Shows an advert as a widget of the home page. `WidgetRevive` renders it only once there is an
 * advert, and the format then decides between a picture and the general banner. Only the picture
 * uses `open`, which tracks the widget before it leaves for `linkTo`.
 */
import { Wrapper } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import type { RouteName } from '@/shared/navigation/routes';
import { ReviveBanner } from '@/web/adverts/banners/ReviveBanner';
import { ReviveImageBanner } from '@/web/adverts/banners/ReviveImageBanner';
import { ReviveFormat, type ReviveAd } from '@/web/adverts/reviveAd';
import { useTrackOpenWidget } from '../widget-frame/useTrackOpenWidget';
import { WidgetHeaderWithContextMenu } from '../widget-frame/WidgetHeaderWithContextMenu';
import type { WidgetRecord } from '../widgetConfiguration';

export type ReviveContentProps = {
  config: WidgetRecord;
  reviveAd: ReviveAd;
  /**
   * An empty title counts as none. The header with its menu is then left out, and the wrapper
   * changes to its regular kind.
   */
  title?: string;
  /** Screen that a picture opens. The page that the advert names is ignored. */
  linkTo: RouteName;
};

export const WidgetReviveContent = ({ config, reviveAd, title, linkTo }: ReviveContentProps) => {
  const trackOpenWidget = useTrackOpenWidget(config);
  const open = () => {
    trackOpenWidget();
    ReactNavigationHelper.navigate(linkTo);
  };

  return (
    <Wrapper kind={title ? 'ultra' : 'regular'}>
      {!!title && (
        <WidgetHeaderWithContextMenu config={config} showMenuConfigureAccounts={false}>
          {title}
        </WidgetHeaderWithContextMenu>
      )}
      {reviveAd.format === ReviveFormat.FORMAT_2 ? (
        <ReviveImageBanner
          reviveAd={reviveAd}
          shouldTrackDisplay={false}
          shrinkForTablet={0.4}
          onPress={open}
        />
      ) : (
        <ReviveBanner reviveAd={reviveAd} centered closable={false} shouldTrackDisplay={false} />
      )}
    </Wrapper>
  );
};
