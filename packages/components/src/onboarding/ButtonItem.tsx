/*
 * Draws one button of a slide, as a link or as a button, and hands the whole `SlideButton` back on
 * a press, so that the slide decides what happens.
 */
import { Button } from '../buttons/Button';
import { ButtonLabel } from '../buttons/ButtonLabel';
import { Link } from '../buttons/Link';
import { Wrapper } from '../typography/Wrapper';
import type { SlideButton } from './types';

export type ButtonItemProps = { button: SlideButton; onPress: (button: SlideButton) => void };

export const ButtonItem = ({ button, onPress }: ButtonItemProps) => {
  // Without a `kind`, a button is primary. A link doesn't use `kind`.
  const { text, kind = 'primary', asLink = false } = button;
  const press = () => onPress(button);
  return (
    <Wrapper kind="regular" marginHorizontal centered>
      {asLink ? (
        <Wrapper>
          <Link centered onPress={press}>
            {text}
          </Link>
        </Wrapper>
      ) : (
        <Button kind={kind} size="regular" accessible accessibilityLabel={text} onPress={press}>
          <ButtonLabel>{text}</ButtonLabel>
        </Button>
      )}
    </Wrapper>
  );
};
