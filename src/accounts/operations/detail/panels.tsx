/*
 * Renders three read-only parts of an operation's details: its category, its booking date and its
 * full label. Each one takes the whole operation and consults `categorisable`, which decides
 * whether the category can appear and which date and label field is read. None of them keeps state
 * or loads data.
 */
import { LineSeparator, Paragraph, RowWrapper, Title, Wrapper, useComponentsTheme } from '@zq/components';
import { formatDisplayDateFr } from '@zq/core';
import { StyleSheet } from 'react-native';
import type { OperationCourante } from '../models';

type Props = { operation: OperationCourante };

/** Label with the name of the category, below the amount. */
export const PanelSousCategorie = ({ operation: { categorisable, cat } }: Props) => {
  const { border } = useComponentsTheme().components.common;
  // A null category or an empty label yields no element. The `!!` turns an empty label into false,
  // because React Native can't render a bare string outside a text component.
  return (
    categorisable &&
    !!cat?.lib && (
      <Wrapper centered style={[styles.pill, border.light]}>
        <Paragraph kind="regularSmall" centered>
          {cat.lib}
        </Paragraph>
      </Wrapper>
    )
  );
};

/** Booking date of an operation. If the operation can have a category, another field contains the date. */
export const PaimentDetails = ({ operation: { categorisable, dateChargement, dateOpe } }: Props) => {
  // There is no fallback between the two dates: a categorisable operation without `dateChargement`
  // shows an empty value, even if `dateOpe` is set.
  const day = categorisable ? dateChargement : dateOpe;
  return (
    <Wrapper kind="large" style={styles.payment}>
      <Wrapper kind="small">
        <Title kind="semi">Détails du paiement</Title>
      </Wrapper>
      <RowWrapper kind="regular" style={styles.line}>
        <Paragraph>Comptabilisé à la date du:</Paragraph>
        <Paragraph kind="semi">{day == null ? '' : formatDisplayDateFr(day)}</Paragraph>
      </RowWrapper>
      <LineSeparator />
    </Wrapper>
  );
};

export const PanelInfo = ({ operation: { categorisable, libelle, libelleComplet } }: Props) => (
  <Wrapper marginVertical>
    <Wrapper kind="small">
      <Title kind="semi">Libellé complet :</Title>
    </Wrapper>
    <Paragraph>{categorisable ? libelleComplet : libelle}</Paragraph>
  </Wrapper>
);

const styles = StyleSheet.create({
  pill: { borderWidth: 1, borderRadius: 16, paddingHorizontal: 12, paddingVertical: 4 },
  payment: { marginTop: 24 },
  line: { flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 16 },
});
