/*
 * Shows the legal text on a minor's assets, followed by the box with which the customer attests.
 * The paragraphs are fixed data rendered in order, and the tick belongs to the caller: a press
 * goes up through `onPress` and comes back as `regulationIsValidate`.
 */
import { CheckBox, LineSeparator, Paragraph, Title, Wrapper } from '@zq/components';
import { memo } from 'react';
import { StyleSheet } from 'react-native';

/**
 * `onPress` carries no new value, so the caller has to flip the state, as `ConfirmationScreen`
 * does with `!isValidate`. `memo` compares both props by identity, so a render is skipped only if
 * the caller passes the same function again.
 */
type Props = { regulationIsValidate: boolean; onPress: () => void };

/**
 * `text` also serves as the React key, so two entries must not have the same text. An optional
 * `lead` is set in bold before it, with a space added in the template. The first two entries have
 * none and start directly with their text.
 */
const paragraphs: readonly { lead?: string; text: string }[] = [
  {
    text: 'Chaque parent, en tant que représentant légal, doit gérer le patrimoine de son enfant avec prudence, diligence et discernement, dans le seul intérêt de celui-ci.',
  },
  {
    text: 'Toute somme versée sur le compte du mineur entre dans son patrimoine et relève du régime légal des biens des mineurs. Avant toute opération au débit, le représentant légal s’assure de l’étendue de ses pouvoirs. Il s’engage à n’agir que dans le cadre du régime de protection qui s’applique au mineur, et répond seul de tout manquement à ces pouvoirs.',
  },
  {
    lead: 'Mineur sous l’administration légale de ses deux parents :',
    text: 'les actes d’administration sans risque anormal peuvent être accomplis avec l’autorisation d’un seul représentant légal, l’accord de l’autre étant présumé. Les actes de disposition nécessitent l’autorisation des deux. Le représentant légal détermine, selon l’importance du patrimoine de l’enfant, si le paiement est un acte d’administration ou de disposition.',
  },
  {
    lead: 'Mineur sous l’administration légale d’un seul parent (l’autre parent est décédé ou privé de l’autorité parentale, ou l’enfant n’a pas été reconnu à sa naissance) :',
    text: 'ce représentant peut accomplir seul les actes d’administration et de disposition, sauf ceux pour lesquels la réglementation exige l’autorisation préalable du juge des tutelles.',
  },
];

/** Rules for money that belongs to a minor. The customer has to confirm that they may make the transfer. */
export const RegulationOfMinor = memo(({ regulationIsValidate, onPress }: Props) => (
  <>
    <LineSeparator style={styles.separator} />
    <Wrapper kind="regular">
      <Title kind="secondary">Réglementation applicable au patrimoine du mineur</Title>
    </Wrapper>
    {paragraphs.map(({ lead, text }) => (
      <Wrapper key={text} kind="small">
        <Paragraph kind="captionMedium">
          {lead && <Paragraph kind="regularSmallBold">{`${lead} `}</Paragraph>}
          {text}
        </Paragraph>
      </Wrapper>
    ))}
    <Wrapper marginVertical={8}>
      <CheckBox
        checked={regulationIsValidate}
        onPress={onPress}
        kindLabel="semiLink"
        innerStyle={styles.box}
        label="J'ai pris connaissance de la réglementation sur le patrimoine des mineurs, mentionnée ci-dessus, et atteste pouvoir effectuer ce virement seul et dans l’intérêt de mon enfant."
      />
    </Wrapper>
  </>
));

/**
 * The label is long enough to wrap, and `flex-start` aligns the contents at the top instead of
 * stretching them.
 */
const styles = StyleSheet.create({
  separator: { marginVertical: 8 },
  box: { alignItems: 'flex-start' },
});
