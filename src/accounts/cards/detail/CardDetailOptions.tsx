/*
 * Turns the option fields of a card into rows inside an accordion that starts open. The fields are
 * first mapped to the parameters of getCardDetailOptions, and the entries it returns are then
 * drawn one by one. Each row reports to the parent through one of two callbacks, one for the
 * service itself and one for its explanation.
 */
import { AnimatedAccordion, CardDetailOption, DisabledCalque, LineSeparator, Wrapper } from '@zq/components';
import { getAppType } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { StyleSheet, View } from 'react-native';
import { getCardDetailOptions, type OptionEntry } from '../actions';
import type { Card } from '../model';
import { hasOptionsCarte, isCardDisabled } from '../rules';

/**
 * The part of an entry that the explanation needs. The whole entry is passed, which fits because
 * it has both fields.
 */
export type Information = { id: string; infoOnPress: string };

type Props = {
  card: Card;
  title: string;
  onPressOption: (option: OptionEntry) => void;
  onPressInfo: (information: Information) => void;
};

/** List of a card's services, with the state of each. */
export const CardDetailOptions = ({ card, title, onPressOption, onPressInfo }: Props) => {
  const { options, typeCarte } = card;
  // Without this field, all services would wrongly appear as not subscribed.
  if (!options) {
    return null;
  }
  const entries = getCardDetailOptions(getAppType(ZQDeviceInfo.APP_ID), {
    cardTypeId: typeCarte.id,
    optionCredit: options.credit,
    sansContact: options.sansContactId,
    idPrestation: card.idPrestation,
    numeroCarte: card.numeroCarteLastDigits,
    topEcarteBleu: options.ecarteBleue,
    topCryptoDynamique: options.cryptoDynamique,
    topCollectionBusiness: options.collectionBusiness,
    topCollectionEntrepreneursBrevane: options.collectionEntrepreneursBrevane,
    topCollectionEntrepreneursEssoria: options.collectionEntrepreneursEssoria,
  });
  // This one value drives the covering layer, the look of each row and both press handlers, so
  // that they can't disagree.
  const isDisabled = isCardDisabled(card);
  // Either condition hides the whole section: no entry to show, or a card type for which
  // hasOptionsCarte is false.
  if (entries.length === 0 || !hasOptionsCarte(typeCarte.id)) {
    return null;
  }
  return (
    <>
      <LineSeparator />
      <View>
        <DisabledCalque isVisible={isDisabled} />
        <AnimatedAccordion isOpen noTitleBorder title={title}>
          <Wrapper marginHorizontal kind="regular" style={styles.options}>
            {entries.map((entry) => (
              <CardDetailOption
                key={entry.id}
                {...entry}
                isDisabled={isDisabled}
                linkOnPress={() => {
                  if (!isDisabled) {
                    onPressOption(entry);
                  }
                }}
                infoOnPress={() => {
                  // The entry has a text that is also called infoOnPress. This handler replaces it
                  // because it stands after the spread; if the spread came last, the row would
                  // receive the text instead.
                  if (!isDisabled) {
                    onPressInfo(entry);
                  }
                }}
              />
            ))}
          </Wrapper>
        </AnimatedAccordion>
      </View>
    </>
  );
};

const styles = StyleSheet.create({ options: { gap: 12 } });
