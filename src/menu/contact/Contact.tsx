/*
 * Shows the assistant and the grid of contact entries, arranged by two remote switches and by
 * whether the customer belongs to the private bank. Presses on the grid and on frequent categories
 * share one handler, and both forms of the assistant share another. Each handler navigates and
 * reports the press together with the variant of the page.
 */
import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import {
  GridLinks,
  HeaderCommon,
  Page,
  SharedStatusBar,
  StyledReverseScrollView,
  Title,
  Wrapper,
} from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useCallback, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { LogoutButton } from '@/security/authentication/logout/LogoutButton';
import { AnalyticsService } from '@/shared/analytics';
import { useHasAcceptedAnalytics } from '@/shared/analytics/useHasAcceptedAnalytics';
import { useIsPBUser } from '@/shared/customer/privateBank';
import { Routes, type ScreenProps } from '@/shared/navigation/routes';
import { remoteConfig } from '@/shared/remote-config';
import { AssistantBlock } from './AssistantBlock';
import { AssistantTile } from './AssistantTile';
import { CONTACT_KWIBO, getContactItems, type ContactItem, type FrequentCategory } from './contactItems';

/**
 * Page with all ways to reach the bank. It is the first screen of the contact tab, or a screen of the home
 * tab.
 */
export const Contact = observer(({ route, navigation }: ScreenProps<'ContactHub'>) => {
  // Without parameters the page counts as the root of its tab. Only there does it draw its own
  // header with the logout button.
  const { parentScreen = Routes.Contact } = route.params ?? {};
  const isAtTabRoot = parentScreen === Routes.Contact;
  const [isPBUser] = useIsPBUser();
  const hasTalk = remoteConfig.getBoolean('zq_talk_3_enabled');
  const hasAssistantBlock = hasTalk && !isPBUser;
  // The block and the tile never appear together. Private bank customers get no block, and the
  // tile only if their switch is on. For all others `hasTalk` decides: the block if it is true,
  // the tile if it is false.
  const hasAssistantTile = isPBUser ? remoteConfig.getBoolean('display_kwibo_for_private_bank') : !hasTalk;
  const hasAcceptedAnalyticsPrivacy = useHasAcceptedAnalytics();
  const pageField1 = hasTalk ? 'page-poc' : 'page-standard';
  const scroll = useRef<ScrollView>(null);
  // Pressing the tab again while it is active scrolls the page back to the top.
  useScrollToTop(scroll);

  // `useFocusEffect` runs again when its callback changes, so without `useCallback` each render
  // would report another visit. `void` matters too, because the effect may return only a cleanup
  // function or nothing.
  useFocusEffect(
    useCallback(() => void AnalyticsService.trackScreen('ContactScreen', { pageField1 }), [pageField1]),
  );

  // `route.name` tells the reports apart if the page is open under different routes.
  const trackPress = (label: string) =>
    void AnalyticsService.trackClick('ContactLinkPress', route.name, {
      label: customSlugify(label),
      pageField1,
    });

  const openItem = ({ onPress, texts }: ContactItem | FrequentCategory) => {
    onPress(navigation);
    trackPress(texts.title);
  };

  const onPressKwibo = () => {
    // The label shows which form was pressed: a fixed one for the block, the title of the entry
    // for the tile.
    trackPress(hasAssistantBlock ? 'envoi-question-kwibo' : CONTACT_KWIBO.texts.title);
    navigation.navigate(Routes.Kwibo);
  };

  return (
    <Page kind={isAtTabRoot ? 'with-header-background' : 'default'}>
      <SharedStatusBar kind="connected" />
      <StyledReverseScrollView ref={scroll} showsVerticalScrollIndicator={false}>
        {isAtTabRoot && (
          <HeaderCommon title={hasTalk ? 'aide & contact' : 'Contact'}>
            <LogoutButton />
          </HeaderCommon>
        )}
        {hasAssistantBlock && <AssistantBlock onAsk={onPressKwibo} onCategoryPress={openItem} />}
        {(hasAssistantTile || hasTalk) && (
          <Wrapper marginHorizontal marginVertical>
            {hasAssistantTile && <AssistantTile onPress={onPressKwibo} />}
            {hasTalk && <Title kind="secondary">Contacter ma banque</Title>}
          </Wrapper>
        )}
        <GridLinks
          kind="rectangle"
          maxItemsPerRow={2}
          links={getContactItems({ parentScreen, hasAcceptedAnalyticsPrivacy })}
          onItemPress={openItem}
        />
      </StyledReverseScrollView>
    </Page>
  );
});

export { Contact as ContactScreen };
