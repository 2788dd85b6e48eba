/*
 * Loads the bank details of the account named in the route and shows them as cards that can be
 * copied, with buttons below. The details live in the shared accounts store, and the state of
 * `ribPrestations` decides between loading, failure and content. The cards and the shared message
 * both come from `ribEntriesOf`, so they keep the same order and leave out the same missing
 * entries.
 */
import { Icon, Page, PageScrollView, Title, Wrapper, getBankIcon } from '@zq/components';
import { RemoteData, useLoadOnFocus } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { useCopy } from '@/shared/clipboard/useCopy';
import type { Routes, ScreenProps } from '@/shared/navigation/routes';
import { ScreenFailure } from '@/shared/navigation/ScreenFailure';
import { ScreenLoading } from '@/shared/navigation/ScreenLoading';
import { useStores } from '@/shared/store/access';
import { CardWithCopy } from './CardWithCopy';
import { RibButtons } from './RibButtons';
import { InfoRow, RibInfoGrid } from './ribRows';
import { RIB_TITLE, ribEntriesOf, type Rib } from './ribTexts';

/** Page with the bank details of an account, to copy, share or download. */
export const RIBScreen = observer(({ route }: ScreenProps<typeof Routes.RIB>) => {
  const { idTechnique = '' } = route.params ?? {};
  const { accountsStore } = useStores();
  const { ribPrestations } = accountsStore;
  const load = () => accountsStore.fetchRibAccount(idTechnique);
  const [copyText, confirmation] = useCopy();

  // Only the name of the entry goes to analytics. The text itself, such as an IBAN, goes to the
  // clipboard alone.
  const copy = (name: string, text: string) => {
    trackClickHere('CopyRIB', { labelCopyBoard: name });
    void copyText(name, text);
  };

  useLoadOnFocus(ribPrestations, load);
  // Clears the details when the screen closes or shows another account. Otherwise they could appear under the
  // next account.
  useLayoutEffect(() => accountsStore.forgetRib, [accountsStore, idTechnique]);

  // Stands after the hooks, because React needs the same hooks in the same order on each render. A
  // state that is neither success nor failure shows the loading screen.
  if (!RemoteData.isSuccess(ribPrestations)) {
    return RemoteData.isFailure(ribPrestations) ? <ScreenFailure onRetry={load} /> : <ScreenLoading />;
  }
  const rib = ribPrestations.value.donnees;
  return (
    <Page>
      <PageScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.details}>
          <Wrapper kind="large">
            <Title kind="secondary">{RIB_TITLE}</Title>
          </Wrapper>
          <View style={styles.bank}>
            <Icon name={getBankIcon(rib.codeBanque)} size={42} />
            <View style={styles.cards}>
              <Cards rib={rib} copy={copy} />
            </View>
          </View>
        </View>
        <RibButtons rib={rib} idTechnique={idTechnique} />
      </PageScrollView>
      {confirmation}
    </Page>
  );
});

/**
 * The BIC entry has a title of its own, so its card reads "BIC-Adresse Swift" but is copied under
 * the name "BIC". The RIB card shows four separate parts but copies them as one text, such as
 * "19999 03214 00050284716 96".
 */
const Cards = ({ rib, copy }: { rib: Rib; copy: (name: string, text: string) => void }) =>
  ribEntriesOf(rib).map(({ name, title = name, text }) => (
    <CardWithCopy key={name} onPress={() => copy(name, text)}>
      {name === 'RIB' ? <RibInfoGrid title={title} {...rib} /> : <InfoRow title={title} result={text} />}
    </CardWithCopy>
  ));

const styles = StyleSheet.create({
  // Keeps the buttons at the bottom of the screen. If the details are higher than the screen, the buttons
  // follow them and scroll with them.
  content: { flexGrow: 1 },
  details: { flexGrow: 1, padding: 24 },
  bank: { flexDirection: 'row', columnGap: 16 },
  cards: { flex: 1 },
});
