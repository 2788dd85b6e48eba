import { useAnalyticsContext } from '@zq/analytics';
import { PageScrollView, Paragraph, Tile, Title, TitleWithLine, Wrapper } from '@zq/components';
import { ReactNavigationHelper, getAppType, useSDKContext, type AppType } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import type { RouteName } from '@/shared/navigation/routes';
import { useVigiloTitle } from '../useVigiloTitle';

type Entry = {
  title: string;
  route: RouteName;
  params?: object;
  tag: string;
  /** The only application that has this entry. Without a value, all have it. */
  appType?: AppType;
};

const entries: readonly Entry[] = [
  {
    title: 'Valider vos opérations',
    route: OobRoutes.TABBED_OPERATION_SETTINGS,
    params: { screen: OobRoutes.TRANSACTION_LIST },
    tag: 'valider-vos-operations',
  },
  {
    title: 'Réglages',
    route: OobRoutes.TABBED_OPERATION_SETTINGS,
    params: { screen: OobRoutes.SETTINGS },
    tag: 'reglages',
  },
  {
    title: 'Historique des opérations',
    route: OobRoutes.TRANSACTIONS_HISTORY,
    tag: 'historique-des-operations',
    appType: 'SAE',
  },
  {
    title: 'Comment ça marche ?',
    route: OobRoutes.TUTORIAL,
    params: { mode: 'tutorial' },
    tag: 'comment-ca-marche',
  },
];

/** Overview of what an activated phone can do as authenticator. */
export const HubScreen = () => {
  const vigiloTitle = useVigiloTitle();
  const { appType } = useSDKContext();
  const { trackScreen, trackClick } = useAnalyticsContext();
  const ownAppType = getAppType(ZQDeviceInfo.APP_ID);

  // oxlint-disable-next-line react/exhaustive-deps -- once
  useEffect(() => void trackScreen.oobActive(), []);

  return (
    <PageScrollView contentContainerStyle={styles.content}>
      <TitleWithLine kind="secondary">{vigiloTitle}</TitleWithLine>
      <Paragraph>
        {`Pour valider vos ${appType === 'PRI' ? 'achats en ligne et les opérations sensibles' : 'transactions et opérations sensibles'} (ajout de compte tiers, modification de coordonnées personnelles, …)`}
      </Paragraph>
      <Wrapper>
        {entries
          .filter((entry) => !entry.appType || entry.appType === ownAppType)
          .map(({ title, route, params, tag }) => (
            <Wrapper key={title} kind="small">
              <Tile
                accessibilityLabel={title}
                onPress={() => {
                  ReactNavigationHelper.navigate(route, params);
                  trackClick.oobChoixAction(tag);
                }}
              >
                <Title kind="section">{title}</Title>
              </Tile>
            </Wrapper>
          ))}
      </Wrapper>
    </PageScrollView>
  );
};

const styles = StyleSheet.create({ content: { paddingTop: 32, paddingHorizontal: 24, gap: 16 } });
