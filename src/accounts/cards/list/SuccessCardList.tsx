/*
 * Shows the loaded cards in a scrolling list and handles the presses on them. Card details and the
 * two footer buttons lead to screens of the app, while a virtual card opens as a web page through
 * openCardPage. An empty list is a valid result here: it shows an explanation, and the footer then
 * offers to discover cards instead of personalising one.
 */
import { useNavigation } from '@react-navigation/native';
import { Button, ButtonLabel, Icon, Paragraph, StyledReverseFlatList, Wrapper } from '@zq/components';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { ReviveZone } from '@/web/adverts/ReviveZone';
import { getUrlVirtualCard } from '../addresses';
import type { ListedCard } from '../model';
import { openCardPage } from '../openCardPage';
import { CardListItem } from './CardListItem';
import { CardListHeader } from './CardListPlaceholders';

export const SuccessCardList = ({ data }: { data: readonly ListedCard[] }) => {
  const navigation = useNavigation<Navigation>();

  // The route receives the whole listed card under the name `carte`, so the detail screen has some
  // fields before it loads anything itself.
  const openDetail = (carte: ListedCard) => {
    trackClickHere('DetailCarte');
    navigation.navigate(Routes.CardDetail, { carte });
  };

  const personalise = () => {
    trackClickHere('PersonnaliserCarte');
    navigation.navigate(Routes.PersonalizeCard);
  };

  const discover = () => {
    trackClickHere('DecouvrirCartesBancaires');
    navigation.navigate(Routes.ZqBankCards);
  };

  // The index keeps the keys unique if an alias occurs twice: two cards with alias "A" get "A 0"
  // and "A 1". A card that changes position therefore gets a new key and is mounted again.
  return (
    <StyledReverseFlatList
      bounces={false}
      data={data}
      keyExtractor={({ aliasCarte }, index) => `${aliasCarte} ${index}`}
      renderItem={({ item }) => (
        <CardListItem
          item={item}
          onPressDetailCard={openDetail}
          onPressVirtualCard={(card) => openCardPage(getUrlVirtualCard(card))}
        />
      )}
      ListHeaderComponent={CardListHeader}
      ListEmptyComponent={CardListEmpty}
      ListFooterComponent={
        <>
          <ReviveZone reviveZoneName="PRI_nouvelle_Appli_Cartes" marginVertical />
          {data.length > 0 ? (
            <CardListFooter title="Personnaliser ma carte" onNavigate={personalise} />
          ) : (
            <CardListFooter title="Découvrir les cartes" onNavigate={discover} />
          )}
        </>
      }
    />
  );
};

/**
 * The list renders this only when `data` has no items. Header and footer remain around it.
 */
const CardListEmpty = () => (
  <Wrapper marginHorizontal centered kind="large">
    <Wrapper centered kind="regular">
      <Icon name="compte-et-carte" size={100} />
    </Wrapper>
    <Paragraph kind="semi" centered>
      Aucune carte disponible en consultation depuis votre espace banque à distance.
    </Paragraph>
  </Wrapper>
);

/**
 * The title is also the accessibility label, so screen readers announce the same words that are
 * visible.
 */
const CardListFooter = ({ title, onNavigate }: { title: string; onNavigate: () => void }) => (
  <Wrapper centered marginVertical marginHorizontal>
    <Button accessibilityLabel={title} onPress={onNavigate}>
      <ButtonLabel>{title}</ButtonLabel>
    </Button>
  </Wrapper>
);
