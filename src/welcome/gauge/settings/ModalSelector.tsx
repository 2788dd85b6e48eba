/*
 * Shows the current choice as a pressable field and opens a panel with the items to choose from.
 * It works for any type of item, because `toChoice` turns an item into the texts to show and a
 * key. It holds no selection itself: `onChange` reports the item, and the parent must pass a new
 * `chosen` for the field to change.
 */
import {
  Button,
  ButtonLabel,
  LineSelect,
  LineSeparator,
  RowWrapper,
  Touchable,
  Wrapper,
  useModalContext,
  type IconName,
} from '@zq/components';
import { Fragment } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { openPanel } from '@/shared/presence/openPanel';
import {
  AccountImage,
  AccountInformation,
  AccountsPicker,
  describe,
  type Information,
} from './AccountsPicker';

type Props<Item> = {
  /** Name of the choice, such as "Votre compte favori". */
  title: string;
  /** Icon beside the chosen item and each item of the list. */
  icon?: IconName;
  /**
   * Its `numeroCompteFormate` decides which row is checked.
   */
  chosen: Information;
  items: readonly Item[];
  /**
   * The key must be unique within `items`, since React uses it to tell the rows apart.
   */
  toChoice: (item: Item) => Information & { key: string };
  /**
   * Called once the panel has closed, with the original item. "Annuler" closes the panel without
   * calling it.
   */
  onChange: (item: Item) => void;
  disabled?: boolean;
  testID?: string;
};

/** Field for an account or a card. It opens a list over the darkened screen. */
export const ModalSelector = <Item,>({
  title,
  icon,
  chosen,
  items,
  toChoice,
  onChange,
  disabled = false,
  testID,
}: Props<Item>) => {
  const { closeModal } = useModalContext();

  const open = () =>
    openPanel({
      uniqueID: 'PRI_GaugeSelector',
      modalProps: { animationIn: 'fadeIn', animationOut: 'fadeOut', backdropOpacity: 0.8 },
      contentProps: { title, isCloseIconHidden: true, innerStyle: styles.panel },
      modalChildren: (
        <>
          <ScrollView style={styles.list}>
            {items.map((item) => {
              // The key is taken out because React doesn't accept it in spread props.
              const { key, ...choice } = toChoice(item);
              return (
                <Fragment key={key}>
                  <LineSelect
                    checked={choice.numeroCompteFormate === chosen.numeroCompteFormate}
                    onPress={() => closeModal().then(() => onChange(item))}
                  >
                    <RowWrapper style={styles.choice}>
                      {icon && <AccountImage icon={icon} />}
                      <AccountInformation {...choice} />
                    </RowWrapper>
                  </LineSelect>
                  <LineSeparator />
                </Fragment>
              );
            })}
          </ScrollView>
          <Wrapper centered style={styles.cancel}>
            <Button kind="dark-outline" accessibilityLabel="Annuler" onPress={closeModal}>
              <ButtonLabel>Annuler</ButtonLabel>
            </Button>
          </Wrapper>
        </>
      ),
    });

  // `filter(Boolean)` drops an empty description, so the label is then the title alone, without a
  // trailing " : ".
  return (
    <Touchable
      testID={testID}
      accessibilityLabel={[title, describe(chosen)].filter(Boolean).join(' : ')}
      disabled={disabled}
      onPress={open}
      style={disabled && styles.disabled}
    >
      <AccountsPicker icon={icon} {...chosen} />
    </Touchable>
  );
};

const styles = StyleSheet.create({
  panel: { maxHeight: '80%' },
  list: { flexShrink: 1 },
  choice: { flexShrink: 1, paddingVertical: 8 },
  cancel: { marginTop: 16 },
  disabled: { opacity: 0.3 },
});
