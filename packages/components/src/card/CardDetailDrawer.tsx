/*
 * Lists card options as pressable rows and ends with a link to all of them. A press on a row or on
 * the link first closes the panel, then tells the caller what was chosen. The caller supplies the
 * list and the callbacks, and no selection is kept here.
 */
import { memo, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinkWithIcon } from '../buttons/LinkWithIcon';
import { Icon, type IconSource } from '../icons';
import { useTheme } from '../theme';
import { CardDrawerContent } from './CardDrawerContent';
import { CardRow } from './CardRow';

export type CardOption = {
  /**
   * Serves as the React key and as the value given to `onPressLink`, so it must be unique within
   * the list.
   */
  uniqueID: string;
  label: string;
  accessibilityLabel: string;
  icon: IconSource;
  accessibilityIcon: string;
  description: string;
};

export type CardDetailDrawerProps = {
  /**
   * Without options, the panel still shows the link to all of them.
   */
  optionsCard?: readonly CardOption[];
  closeModal: () => void;
  onPressLink: (uniqueID: string) => void;
  onPressLinkAllOption: () => void;
};

/** Content of a panel that lists the options a customer can add to a card. */
export const CardDetailDrawer = memo(
  ({ optionsCard = [], closeModal, onPressLink, onPressLinkAllOption }: CardDetailDrawerProps) => {
    const { color } = useTheme().components.common.paragraphColor.negative;
    // Same order as in a row: the panel is asked to close before the caller acts, for example by
    // opening another screen.
    const openAll = useCallback(() => {
      closeModal();
      onPressLinkAllOption();
    }, [closeModal, onPressLinkAllOption]);

    return (
      <CardDrawerContent
        title="Que voulez-vous faire ?"
        closeIcon={<Icon name="ico_close" size={16} color={color} />}
        closeSide="left"
        onClose={closeModal}
      >
        {optionsCard.map((option) => (
          <Option key={option.uniqueID} option={option} closeModal={closeModal} onPressLink={onPressLink} />
        ))}
        <AllOptions onPress={openAll} />
      </CardDrawerContent>
    );
  },
);

type OptionProps = { option: CardOption } & Pick<CardDetailDrawerProps, 'closeModal' | 'onPressLink'>;

/**
 * Takes the option and the two callbacks rather than a ready-made press handler. A new arrow
 * function for each row would change at every render of the list and defeat `memo`.
 */
const Option = memo(({ option, closeModal, onPressLink }: OptionProps) => (
  <CardRow
    icon={option.icon}
    accessibilityIcon={option.accessibilityIcon}
    title={option.label}
    description={option.description}
    accessibilityLabel={option.accessibilityLabel}
    onPress={() => {
      closeModal();
      // Passes on the identifier alone, so the caller has to find the option again from it.
      onPressLink(option.uniqueID);
    }}
    innerStyle={styles.option}
  />
));

const AllOptions = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.allOptions}>
    <LinkWithIcon
      kind="mediumBold"
      iconSource="ico_long_arrow_right_red"
      iconPosition="right"
      imageStyle={styles.arrow}
      paragraphStyle={useTheme().components.common.paragraphColor.alert}
      onPress={onPress}
    >
      Voir toutes les options
    </LinkWithIcon>
  </View>
);

/**
 * The link is centred by the view around it, and its arrow is set to 20 by 20.
 */
const styles = StyleSheet.create({
  option: { borderRadius: 8, marginBottom: 12 },
  allOptions: { alignItems: 'center', marginTop: 12 },
  arrow: { width: 20, height: 20 },
});
