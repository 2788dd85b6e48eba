/*
 * Shows the advisor tile as the header of a list and the blocks of the contact file as its rows.
 * useContact hands over the load state narrowed to the blocks. The rows take their data from the
 * value, while the footer depends on the state: a spinner until the load succeeds or fails, then
 * plain space.
 */
import { Page, SharedStatusBar, Spinner, StyledReverseFlatList } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/shared/navigation/routes';
import { WebViewPaths } from '@/web/webview/WebViewPaths';
import type { ContactBlock, ContactFile } from './contactFile';
import { ContactUsItem } from './ContactUsItem';
import { useContact } from './useContact';

/**
 * Page with the customer's advisor and the lines from the bank's contact file. The advisor shows even if the
 * file is missing.
 */
export const ContactUs = observer(({ route }: ScreenProps<'ContactUs'>) => {
  const blocks = useContact(selectBlocks);
  return (
    <Page forceInset={{ top: 'never', bottom: route.params?.fromHelpUrgency ? 'always' : 'never' }}>
      <SharedStatusBar kind="connected" />
      <StyledReverseFlatList
        data={RemoteData.getValue(blocks) ?? []}
        keyExtractor={({ titre }) => titre}
        renderItem={({ item }) => <ContactUsItem item={item} />}
        bounces={false}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={ContactUsHeader}
        ListFooterComponent={isUnderWay(blocks) ? LargeSpinner : Footer}
      />
    </Page>
  );
});

/**
 * Kept outside the component so that it stays the same function. useContact has it as a dependency
 * of its memo, so an inline function would repeat the selection at each render. A file whose
 * `blocs` is null or absent gives an empty list.
 */
const selectBlocks = ({ blocs }: ContactFile): readonly ContactBlock[] => blocs ?? [];

/**
 * Also true before the load has begun, so the spinner is there from the first render.
 */
const isUnderWay = (data: RemoteData<unknown>) => !RemoteData.isSuccess(data) && !RemoteData.isFailure(data);

const ContactUsHeader = () => (
  <View style={styles.header}>
    <ContactUsItem item={myAdvisor} />
  </View>
);

const myAdvisor: ContactBlock = {
  titre: 'Mon conseiller',
  texte: 'Pour discuter de vos projets, de la bonne exécution de vos contrats ou pour une réclamation.',
  url: WebViewPaths.conseiller(),
};

const LargeSpinner = () => <Spinner size="large" />;
const Footer = () => <View style={styles.footer} />;

const styles = StyleSheet.create({ header: { paddingTop: 16 }, footer: { height: 32 } });
