/*
 * Asks getCardDetailMore for the entries that suit the application type and the card, and draws
 * one tile for each below a separator. A press travels from the tile to the parent through
 * onPressCardParam, which receives the whole entry. Two layers can cover the tiles: one over the
 * group when the card is disabled, and one over a single tile when its own entry is.
 */
import { DisabledCalque, LineSeparator, RegularTile, Wrapper } from '@zq/components';
import { getAppType } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { StyleSheet, View } from 'react-native';
import { getCardDetailMore, type MoreEntry } from '../actions';
import { STATUS_DISABLED } from '../labels';
import type { Card } from '../model';
import { isCardDisabled } from '../rules';

type Props = { card: Card; onPressCardParam: (entry: MoreEntry) => void };

/** Rows for further services, such as declaring a journey abroad. */
export const CardDetailMore = ({ card, onPressCardParam }: Props) => {
  const entries = getCardDetailMore(getAppType(ZQDeviceInfo.APP_ID), card);
  // The separator belongs to this block, so an empty list removes it too and leaves no stray line
  // on the page.
  return entries.length === 0 ? null : (
    <>
      <LineSeparator style={styles.separator} />
      <View>
        <DisabledCalque isVisible={isCardDisabled(card)} />
        <Wrapper marginHorizontal kind="regular">
          {entries.map((entry) => (
            <CardDetailMoreItem
              key={entry.id}
              param={entry}
              nombrePays={card.nombrePays}
              onPressCardParam={onPressCardParam}
            />
          ))}
        </Wrapper>
      </View>
    </>
  );
};

type ItemProps = {
  param: MoreEntry;
  nombrePays: number;
  onPressCardParam: (entry: MoreEntry) => void;
};

const CardDetailMoreItem = ({ param, nombrePays, onPressCardParam }: ItemProps) => {
  // A count of 0 selects the ordinary title. With nombrePays at 3, the tile shows altTitle
  // instead.
  const title = nombrePays ? param.altTitle : param.title;
  return (
    <View>
      <RegularTile
        title={title}
        description={param.description}
        iconLeft={{ source: param.icon }}
        accessibilityRole="button"
        accessibilityLabel={param.isDisabled ? STATUS_DISABLED : title}
        accessibilityHint={param.description}
        onPress={() => {
          // The tile keeps its press handler when the entry is disabled, so this test is what
          // stops the parent from being called.
          if (!param.isDisabled) {
            onPressCardParam(param);
          }
        }}
      />
      <DisabledCalque isVisible={param.isDisabled} />
    </View>
  );
};

const styles = StyleSheet.create({ separator: { marginBottom: 16 } });
