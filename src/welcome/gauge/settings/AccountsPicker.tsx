/*
 * Draws an account or a card as a label with a masked number, and a bordered row around it that
 * looks like a closed drop-down list. The row has no press handler, so the component around it
 * must supply one. `describe` builds the same information as a single text and masks the number in
 * the same way.
 */
import {
  Icon,
  Paragraph,
  StyledImageView,
  useLineLimit,
  obfuscateAccountNumber,
  useTheme,
  type IconName,
} from '@zq/components';
import { StyleSheet, View } from 'react-native';

/**
 * The number may be empty. Its line is then left out, and `describe` returns the label alone,
 * without a comma after it.
 */
export type Information = { label: string; numeroCompteFormate: string };

/** Row that shows the chosen account or card. */
export const AccountsPicker = ({ icon, ...information }: Information & { icon?: IconName }) => {
  const { common, iconColor } = useTheme().components;
  return (
    <View style={[styles.picker, common.border.light]}>
      <View style={styles.row}>
        {icon && <AccountImage icon={icon} />}
        <AccountInformation {...information} />
      </View>
      <Icon name="ico_chevron_down" size={24} color={iconColor.medium} />
    </View>
  );
};

export const AccountInformation = ({ label, numeroCompteFormate }: Information) => (
  <View style={styles.information}>
    <Paragraph kind="semiLink" numberOfLines={useLineLimit()}>
      {label}
    </Paragraph>
    {!!numeroCompteFormate && <Paragraph kind="captionMedium">{maskNumber(numeroCompteFormate)}</Paragraph>}
  </View>
);

/** Returns the label and the number in one line, for screen readers. */
export const describe = ({ label, numeroCompteFormate }: Information) =>
  [label, numeroCompteFormate && maskNumber(numeroCompteFormate)].filter(Boolean).join(', ');

/**
 * Shared by the visible text and the one for screen readers, so that both give the number in the
 * same masked form.
 */
const maskNumber = (number: string) => `N° ${obfuscateAccountNumber(number)}`;

export const AccountImage = ({ icon }: { icon: IconName }) => (
  <StyledImageView>
    <Icon name={icon} size={24} />
  </StyledImageView>
);

/**
 * `flexShrink` on the row and on its texts lets a long label give way, so that the chevron keeps
 * its place.
 */
const styles = StyleSheet.create({
  picker: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 64,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
  row: { flexDirection: 'row', flexShrink: 1 },
  information: { flexShrink: 1 },
});
