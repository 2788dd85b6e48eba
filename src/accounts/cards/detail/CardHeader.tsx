/*
 * Builds the top of the card page from a coloured band, the account texts that go into it, and the
 * picture with its buttons, which is drawn partly over the band. The lists of buttons and options
 * are computed on each render and serve twice: the header draws them, and press searches them for
 * the uniqueID that the header reports. Locking and opposition then go to their own callbacks with
 * the card, while other entries go to onPressCardParam.
 */
import {
  CardDetailHeader,
  HeaderBackButton,
  HeaderCommon,
  Link,
  Paragraph,
  Title,
  obfuscateAccountNumber,
  obfuscateCardNumber,
  type IconName,
} from '@zq/components';
import { getAppType } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TypeCarteDisplayed } from '@/accounts/accountTexts';
import {
  CardDetailSelfCareEnum,
  getLinkChangeCard,
  getOptionsCard,
  getSelfCaresCard,
  type CardPress,
} from '../actions';
import { getUrlByTypeCard, getUrlSubscribeAllOptions } from '../addresses';
import { CARTE_PAS_ACTIVE } from '../labels';
import { CodeTypeDebit, type Card, type NamedCard } from '../model';
import { getCardImage, getEmbossingColorByCardTypeId } from '../pictures';
import {
  isCardCanceled,
  isCardDisabled,
  isCardOpposed,
  isPaletteDisplayedByCard,
  isSuscribeOptionByCard,
} from '../rules';

/** Band at the top of the page. The picture of the card overlaps it. */
export const CardHeaderMain = ({
  onBackPress,
  children,
}: {
  /**
   * If this is missing, the left side of the band stays empty and no back button is drawn.
   */
  onBackPress?: () => void;
  children: ReactNode;
}) => (
  <HeaderCommon
    kind="large"
    leftChildren={
      onBackPress && (
        <View style={styles.back}>
          <HeaderBackButton onPress={onBackPress} />
        </View>
      )
    }
    centerChildren={children}
  />
);

/**
 * The type parameter hands the callback the same kind of card that was passed in, so the component
 * accepts both a full Card and the smaller NamedCard known before loading.
 */
type AccountProps<Shown extends NamedCard> = { card: Shown; onAccountPress?: (card: Shown) => void };

/** Name of the card, its account and its type of debit. */
export const CardHeaderMainAccount = <Shown extends NamedCard>({
  card,
  onAccountPress,
}: AccountProps<Shown>) => {
  // Used twice, as the visible text of the link and as its accessibility hint, so a screen reader
  // gets the masked number as well.
  const account = `Compte n° ${obfuscateAccountNumber(card.numeroCompteLastDigits ?? '')}`;
  return (
    <View style={styles.account}>
      <Title kind="secondary" kindColor="reverse" centered accessibilityRole="text">
        {card.typeCarte?.libelle}
      </Title>
      <Link
        kindColor="reverse"
        accessibilityRole="button"
        accessibilityLabel="Accéder aux détails du compte"
        accessibilityHint={account}
        onPress={() => onAccountPress?.(card)}
      >
        {account}
      </Link>
      <Paragraph testID="debit" kindColor="reverse" centered>
        {card.typeDebitId === CodeTypeDebit.IMMEDIATE
          ? TypeCarteDisplayed.DEBIT_IMMEDIAT
          : TypeCarteDisplayed.DEBIT_DIFFEREE}
      </Paragraph>
    </View>
  );
};

type Props = {
  card: Card;
  onPressOpposition: (card: Card) => void;
  onPressVerrouiller: (card: Card) => void;
  onPressCardParam: (entry: CardPress) => void;
  onEventTrack: (click: 'SouscrireUneOption') => void;
  /**
   * Affects the self-care buttons only. The options are computed without it.
   */
  displayButtons?: boolean;
};

/** Picture of the card with its state, and the buttons for the card. */
export const CardHeaderSub = ({
  card,
  onPressOpposition,
  onPressVerrouiller,
  onPressCardParam,
  onEventTrack,
  displayButtons = true,
}: Props) => {
  const { typeCarte, codeVisuel, activee } = card;
  // Stops locking and opposition, and disables the buttons in the header. The greyed picture
  // follows another rule, isCardDisabled or a card that isn't active, so the two can differ.
  const isStopped = isCardOpposed(card) || isCardCanceled(card);
  const buttons = getSelfCaresCard(card, displayButtons);
  const options = getOptionsCard(card);

  const press = (uniqueID: string) => {
    // The header reports only an identifier, so the entry has to be found again. The buttons are
    // searched before the options and would win if both had the same identifier.
    const entry = [...buttons, ...options].find((known) => known.uniqueID === uniqueID);
    if (!entry) {
      return;
    }
    // The two actions in these branches need the card rather than the entry, and each is skipped
    // when the card is stopped.
    if (uniqueID === CardDetailSelfCareEnum.SELF_CARE_DEV_VER) {
      if (!isStopped) {
        onPressVerrouiller(card);
      }
    } else if (uniqueID === CardDetailSelfCareEnum.SELF_CARE_OPPOSITION) {
      if (!isStopped) {
        onPressOpposition(card);
      }
    } else {
      onPressCardParam(entry);
    }
  };

  // The palette needs both a card that allows it and an address for its type; without the address,
  // the button would lead nowhere. The offer to subscribe to options also requires the application
  // type PRI.
  return (
    <View style={styles.overlapping}>
      <CardDetailHeader
        image={getCardImage(typeCarte.id, codeVisuel)}
        infoTextKindColor={getEmbossingColorByCardTypeId(typeCarte.id, codeVisuel)}
        maskedCardNumber={obfuscateCardNumber(card.numeroCarteLastDigits)}
        clientName={card.embossage}
        isCardImageDisabled={isCardDisabled(card) || !activee}
        disabledIcon={stateIcon(card)}
        disabledIconLabel={stateLabel(card)}
        isBoutonsDisabled={isStopped}
        isPaletteDisplayed={isPaletteDisplayedByCard(card) && !!getUrlByTypeCard(typeCarte.id)}
        isSuscribeOption={isSuscribeOptionByCard(card) && getAppType(ZQDeviceInfo.APP_ID) === 'PRI'}
        selfCareCard={buttons}
        optionsCard={options}
        onPressChangeCard={() => onPressCardParam(getLinkChangeCard(card))}
        onPressLink={press}
        onPressLinkAllOption={() =>
          onPressCardParam({ id: 'SouscrireUneOptionTouteOptions', link: getUrlSubscribeAllOptions(card) })
        }
        onEventTrack={onEventTrack}
      />
    </View>
  );
};

/**
 * The order sets the priority, since a card can be in several states at once. A locked card that
 * isn't active yet shows the lock, and an opposed card shows the opposition icon even if it is
 * locked.
 */
const stateIcon = (card: Card): IconName | undefined => {
  if (isCardOpposed(card)) {
    return 'opposition';
  }
  if (card.verrouillee) {
    return 'ico_verrouiller';
  }
  return card.activee ? undefined : 'duree_longue';
};

/**
 * Opposition is tested first here too, so a card that is both opposed and inactive is announced as
 * opposed.
 */
const stateLabel = (card: Card): string => {
  if (isCardOpposed(card)) {
    return 'La carte a été mise en opposition.';
  }
  return card.activee ? '' : CARTE_PAS_ACTIVE;
};

/** Height of the part of the picture that overlaps the band. */
const OVERLAP = 70;

/**
 * OVERLAP appears twice with opposite signs. The account texts leave 70 free below them, and the
 * picture moves up by the same 70, so it covers that free space and not the texts. Change the
 * constant rather than one of the two styles.
 */
const styles = StyleSheet.create({
  back: { top: -12, paddingHorizontal: 16 },
  account: { alignItems: 'center', paddingTop: 16, paddingHorizontal: 56, paddingBottom: OVERLAP, gap: 4 },
  overlapping: { marginTop: -OVERLAP, marginBottom: 24 },
});
