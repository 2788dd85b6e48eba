/*
 * Draws the text, the button and the link of the second step, and leaves all state to its parent.
 * `isNewDevice` chooses between a text about a new device and one that gives an interval in days
 * from the remote configuration. The closing sentence about the Vigilo follows in both cases.
 * `Reason` gives these paragraphs their common look.
 */
import { Button, ButtonLabel, Icon, Paragraph, Wrapper, type ParagraphProps } from '@zq/components';
import { memo } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { remoteConfig } from '@/shared/remote-config';
import { ForgottenLink } from '../sign-in/ForgottenLink';

/** True on a low screen. The height is read once, because a phone's screen keeps its size. */
const isLowScreen = Dimensions.get('screen').height <= 667;

type OobStep2Props = {
  /**
   * The parent sets this for an incomplete number and also while the sign-in runs.
   */
  nextBtnDisabled: boolean;
  /** True while the sign-in runs. */
  loading: boolean;
  onPressNext: () => void;
  onPressForgottenID: () => void;
  /**
   * Also gives the closing sentence the kind `semi`, like the first sentence of that text.
   */
  isNewDevice: boolean;
};

/** Second step of the sign-in. It explains why the bank asks for an approval, and starts it. */
export const OobStep2 = memo(
  ({ nextBtnDisabled, loading, onPressNext, onPressForgottenID, isNewDevice }: OobStep2Props) => (
    <>
      <View style={styles.reason}>
        <Icon name="ico_strong_security" style={styles.icon} />
        {isNewDevice ? (
          <>
            <Reason kind="semi">Notre politique de sécurité évolue.</Reason>
            <Reason>
              {
                "Afin de renforcer la sécurité de vos données bancaires, l'accès à Z'Idade ZQ est soumise à une authentification renforcée pour toute connexion depuis un nouveau terminal."
              }
            </Reason>
          </>
        ) : (
          <Reason>
            {`Afin de renforcer la sécurité de vos données bancaires, l'accès à Votre Espace Client nécessite désormais une authentification renforcée tous les ${remoteConfig.getNumber('dsp2_days_interval')} jours.`}
          </Reason>
        )}
        <Reason kind={isNewDevice ? 'semi' : undefined}>
          En cliquant sur Continuer vous pourrez effectuer votre authentification grâce au Vigilo.
        </Reason>
      </View>
      <Wrapper centered kind="regular">
        <Button
          accessibilityLabel="S'authentifier avec le Vigilo"
          disabled={nextBtnDisabled}
          loading={loading}
          onPress={onPressNext}
        >
          <ButtonLabel>Continuer</ButtonLabel>
        </Button>
      </Wrapper>
      <ForgottenLink onPress={onPressForgottenID}>Identifiant oublié</ForgottenLink>
    </>
  ),
);

/**
 * An explicit `kind` wins and keeps its own line height. Without one, the screen decides: a height
 * of 667 gives `tiny`, 668 gives `regularSmall`, and both get the line height of `small`. `kind`
 * and `style` come after the spread, so a `style` passed in would be replaced.
 */
const Reason = (props: ParagraphProps) => (
  <Paragraph
    centered
    {...props}
    kind={props.kind ?? (isLowScreen ? 'tiny' : 'regularSmall')}
    style={[styles.paragraph, !props.kind && styles.small]}
  />
);

const styles = StyleSheet.create({
  reason: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 16 },
  icon: { width: 48, height: 48, marginTop: 15 },
  paragraph: { marginTop: 8 },
  // Small text on several lines needs more space between them.
  small: { lineHeight: 18 },
});
