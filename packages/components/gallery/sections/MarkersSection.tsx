/*
 * Displays small status markers: dots, chips, leds, user pictures and progress bars. The section
 * holds no state. Led kinds are read from the light theme, so a kind added there appears without a
 * change here, whereas the other variants are listed by hand.
 */
import { Chip, Dot, ProgressBar, RowWrapper, StatusLed, Userpic, Wrapper, lightTheme } from '../../src';
import { Example } from '../Example';
import { keysOf } from '../keysOf';

/**
 * Dots are enabled for digits 0 and 1 and disabled for 2 to 5. Progress bars pair size and colour
 * by index: small is positive, medium negative, large neutral. Another size therefore needs a
 * colour at the same position.
 */
export const MarkersSection = () => (
  <Wrapper marginVertical>
    <Example name="Dot">
      <RowWrapper style={{ gap: 12 }}>
        {[0, 1, 2, 3, 4, 5].map((digit) => (
          <Dot key={digit} enabled={digit < 2} />
        ))}
      </RowWrapper>
    </Example>
    <Example name="Chip">
      <RowWrapper style={{ gap: 12 }}>
        <Chip kind="warning">En cours</Chip>
        <Chip kind="inactive">Inactif</Chip>
      </RowWrapper>
    </Example>
    <Example name="StatusLed">
      <RowWrapper style={{ gap: 12 }}>
        {keysOf(lightTheme.components.statusLed).map((kind) => (
          <StatusLed key={kind} kind={kind} />
        ))}
      </RowWrapper>
    </Example>
    <Example name="Userpic">
      <RowWrapper style={{ gap: 12 }}>
        {['Anna Keller', 'Bruno', 'Café des Quais', ''].map((name) => (
          <Userpic key={name} name={name} size={40} colorize />
        ))}
        <Userpic name="Anna Keller" size={40} radius={8} />
      </RowWrapper>
    </Example>
    {(['small', 'medium', 'large'] as const).map((kind, index) => (
      <Example key={kind} name={`ProgressBar ${kind}`}>
        <ProgressBar
          kind={kind}
          kindColor={(['positive', 'negative', 'neutral'] as const)[index]}
          progressBarValue={0.6}
          accessibilityLabel="60 % du plafond utilisé"
        />
      </Example>
    ))}
  </Wrapper>
);
