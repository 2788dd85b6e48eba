/*
 * Shows the chosen account as a tile and opens a list of accounts next to it. A press measures the
 * tile in the window, and the stored measurement both marks the list as open and feeds
 * `placeList`, whose result goes to `DropdownList`. Choosing an account or pressing the backdrop
 * drops the measurement, which closes the list. The parent owns the selection and learns of a new
 * one through `onSelect`.
 */
import { AccountTile, Paragraph, Wrapper, useLeaving, type AccountTileProps } from '@zq/components';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, View, useWindowDimensions } from 'react-native';
import type { AccountChoice, AccountSection } from './accountChoices';
import { DropdownList } from './DropdownList';
import { placeList } from './placeList';

type Props = {
  selectedItem?: AccountChoice;
  items: AccountSection[] | AccountChoice[];
  onSelect: (item: AccountChoice) => void;
  disabled?: boolean;
};

const TURN_MS = 150;

/** Tile with the chosen account. A press opens the list of accounts. */
export const AccountDropdown = ({ selectedItem, items, onSelect, disabled = false }: Props) => {
  const tile = useRef<View>(null);
  const { height: windowHeight } = useWindowDimensions();
  /** Place of the tile while the list is open. */
  const [measured, setMeasured] = useState<{ top: number; height: number }>();
  // There is no separate flag for the open state, so an open list always has a measured tile to be
  // placed by.
  const isOpen = measured !== undefined;
  // Plain accounts become one section with an empty title, for which no header is drawn. An empty
  // array gives no section at all.
  const sections = isDropdownSections(items) ? items : items.length > 0 ? [{ title: '', data: items }] : [];
  const count = sections.reduce((sum, { data }) => sum + data.length, 0);

  // The window can get lower while the phone measures the tile, so the list is placed afterwards.
  const place = measured && placeList({ ...measured, count, windowHeight });

  // The answer comes through a callback, so the list appears only once the tile's place is known.
  // Calling this while the list is open just renews the place.
  const open = () => tile.current?.measureInWindow((_x, top, _width, height) => setMeasured({ top, height }));
  const close = () => setMeasured(undefined);
  useLeaving(isOpen, close);

  // The end of an open list would be cut off if the window gets lower, and it couldn't be scrolled to.
  const findPlaceAgain = useEffectEvent(() => {
    // As an effect event, this reads the current `isOpen` without making it a dependency. The
    // effect below therefore runs when the height or the count changes, but not on opening, which
    // has already measured the tile.
    if (isOpen) {
      open();
    }
  });
  useEffect(() => findPlaceAgain(), [windowHeight, count]);

  const choose = (item: AccountChoice) => {
    close();
    onSelect(item);
  };

  return (
    <View ref={tile} collapsable={false}>
      <AccountTile
        {...toTile(selectedItem)}
        iconRight="ico_chevron_down"
        animatedRightIcon
        iconRightStyle={useTurn(isOpen)}
        isDisabled={disabled}
        allowMontantOnTile
        accessibilityRole="list"
        accessibilityState={{ expanded: isOpen, selected: true, disabled }}
        accessibilityLabel={describe(selectedItem)}
        onPress={disabled ? undefined : open}
      />
      {!disabled && (
        <DropdownList
          place={place}
          sections={sections}
          onBackdropPress={close}
          renderSectionHeader={({ section: { title } }) =>
            title ? (
              <Wrapper marginHorizontal={12} marginVertical={8}>
                <Paragraph kind="regularSmallBold">{title}</Paragraph>
              </Wrapper>
            ) : null
          }
          renderItem={({ item, index, section }) => (
            <AccountTile
              {...toTile(item)}
              isShadowVisible={false}
              isFirstItem={index === 0}
              isLastItem={index === section.data.length - 1}
              onPress={() => choose(item)}
            />
          )}
        />
      )}
    </View>
  );
};

/**
 * Looks at the first item only, so an array must not mix sections and accounts. An empty array
 * returns false, and the caller then checks the length.
 */
const isDropdownSections = (items: Props['items']): items is AccountSection[] =>
  items[0] !== undefined && 'data' in items[0];

/**
 * Also works without an account: the texts stay undefined and no amount is displayed.
 */
const toTile = (item?: AccountChoice): AccountTileProps => ({
  label: item?.label,
  numeroCompte: item?.value,
  soldeTotal: item?.amount,
  devise: item?.currency,
  displayAmount: !!item?.amount,
});

/**
 * Missing parts are read as empty text, so the sentence stays whole before an account is chosen.
 */
const describe = (item?: AccountChoice) =>
  `Compte sélectionné ${item?.label ?? ''} numéro ${item?.value ?? ''}, montant ${item?.amount ?? ''} ${item?.currency ?? ''}. Sélectionnez un compte dans la liste.`;

/** Points the chevron up while the list is open. */
const useTurn = (isOpen: boolean) => {
  // The initializer runs once, so one animated value lasts as long as the tile. A new value at
  // each render would lose the current angle.
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(turn, {
      toValue: isOpen ? 1 : 0,
      duration: TURN_MS,
      easing: Easing.linear,
      useNativeDriver: true,
    }).start();
  }, [turn, isOpen]);
  // Turns in proportion to the value: at 0.5, halfway through the 150 ms, the chevron stands at 90
  // degrees.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return { transform: [{ rotate }, { scale: 0.75 }] };
};
