/*
 * Provides the loading and failure views for a titled section that shows a card. Both wrap their
 * content in the same Section, so the title and margins stay in place when the state changes from
 * loading to failure or back after a retry.
 */
import { LoadingPlace, RemoteCommonError, Tile, TitleWithLine, Wrapper } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ACCOUNT_BARS, CARD_BARS, Skeleton } from '@/accounts/loading/Skeleton';

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <Wrapper marginHorizontal kind="regular">
    <Wrapper kind="regular">
      <TitleWithLine kind="secondary">{title}</TitleWithLine>
    </Wrapper>
    {children}
  </Wrapper>
);

/**
 * The two skeletons share one tile, with the bars for an account above those for a card.
 */
export const LoadingCardItem = ({ title }: { title: string }) => (
  <Section title={title}>
    <LoadingPlace>
      <Tile isShadowVisible={false} innerStyle={styles.tile}>
        <Skeleton bars={ACCOUNT_BARS} height={32} />
        <Skeleton bars={CARD_BARS} height={23} />
      </Tile>
    </LoadingPlace>
  </Section>
);

export const FailureCardItem = ({ title, onRefresh }: { title: string; onRefresh: () => void }) => (
  <Section title={title}>
    <RemoteCommonError message="Momentanément indisponible" onPress={onRefresh} />
  </Section>
);

const styles = StyleSheet.create({ tile: { flexDirection: 'column', gap: 12 } });
