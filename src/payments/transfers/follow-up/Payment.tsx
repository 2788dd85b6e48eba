/*
 * Draws one payment as a coloured dot with its status and date. The status gives both the dot's
 * colour and the label. The date's text style is fitted to half a column, and a missing status or
 * date leaves out its own text only.
 */
import { Paragraph, StatusLed, useColumnWidth, useComponentsTheme, useFittedText } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { getLedKindStatus, statusToDisplay } from '../rules/orders';
import type { OrderPayment } from '../services/records';

/** Payment of a permanent transfer. Two of them fill a row. */
export const Payment = ({ statut, dateExecution }: OrderPayment) => {
  const { regularSmall } = useComponentsTheme().components.common.paragraph;
  // Half the column less 40: a column of 360 leaves 140 for the date. As a hook, this has to run
  // even without a date, so the check for one comes later, in the markup.
  const dateSize = useFittedText(dateExecution, regularSmall, useColumnWidth() / 2 - MARGINS);
  return (
    <View style={styles.payment}>
      <StatusLed kind={getLedKindStatus(statut)} />
      <View style={styles.texts}>
        {statut ? (
          <Paragraph kind="regularSmallBold" accessibilityLabel={statut}>
            {`${statusToDisplay(statut, false)} : `}
          </Paragraph>
        ) : null}
        {dateExecution ? (
          <Paragraph
            kind="regularSmall"
            kindColor="greyLight"
            accessibilityLabel={dateExecution}
            style={dateSize}
          >
            {dateExecution}
          </Paragraph>
        ) : null}
      </View>
    </View>
  );
};

/** Width of the margins and the coloured dot. */
const MARGINS = 40;

const styles = StyleSheet.create({
  payment: { width: '50%', flexDirection: 'row', alignItems: 'center', paddingLeft: 16, marginBottom: 12 },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginLeft: 8 },
});
