/*
 * Shows an offer with an icon, a title and a text, followed by three ways to answer: a button, a
 * link and a check box. Each answer calls its own callback and nothing more, so closing the modal
 * is the caller's task. The only state kept here is whether the check box is ticked.
 */
import { useState, type ComponentProps, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../buttons/Button';
import { ButtonLabel } from '../buttons/ButtonLabel';
import { Link } from '../buttons/Link';
import { Icon } from '../icons';
import { CheckBox } from '../selection/CheckBox';
import { useComponentsTheme } from '../theme';
import { Title } from '../typography/Title';
import { Wrapper } from '../typography/Wrapper';

type Props = {
  icon: ComponentProps<typeof Icon>['name'];
  /**
   * Without it, the icon receives no colour from here.
   */
  iconColor?: string;
  title: string;
  /** Text that says what the customer gains. */
  children: ReactNode;
  /**
   * Both the visible text of the button and its name for screen readers.
   */
  acceptLabel: string;
  onAccept: () => void;
  /**
   * Runs when the customer presses "Pas maintenant". It leaves the check box as it is.
   */
  onPostpone: () => void;
  /** Runs if the customer doesn't want to be asked again. */
  onRefuse: () => void;
};

/**
 * Content of a "simpleDialog" that offers something. The customer can accept, postpone or refuse it for good.
 */
export const Invitation = ({
  icon,
  iconColor,
  title,
  children,
  acceptLabel,
  onAccept,
  onPostpone,
  onRefuse,
}: Props) => {
  const { checkedDisabled } = useComponentsTheme().components.checkBox;
  // Starts as false each time the content is mounted, and is never set back to false afterwards: a
  // refusal is final here.
  const [isRefused, setIsRefused] = useState(false);

  // Ticks the box as well as reporting the refusal, so the customer sees the answer for as long as
  // the caller leaves the modal open.
  const refuse = () => {
    setIsRefused(true);
    onRefuse();
  };

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <Wrapper centered kind="regular">
          <Icon name={icon} size={48} color={iconColor} />
        </Wrapper>
        <Wrapper kind="regular">
          <Title kind="semi" centered>
            {title}
          </Title>
        </Wrapper>
        <Wrapper kind="large">{children}</Wrapper>
        <Wrapper centered kind="regular">
          <Button accessibilityLabel={acceptLabel} onPress={onAccept}>
            <ButtonLabel>{acceptLabel}</ButtonLabel>
          </Button>
        </Wrapper>
        <Wrapper centered>
          <Link centered accessibilityLabel="Pas maintenant" onPress={onPostpone}>
            Pas maintenant
          </Link>
        </Wrapper>
      </ScrollView>
      <View style={[styles.band, { backgroundColor: checkedDisabled.backgroundColor }]}>
        <CheckBox label="Ne plus demander" checked={isRefused} onPress={refuse} />
      </View>
    </>
  );
};

/**
 * The band lies outside the scrolling part, so its check box stays in place below a long text. It
 * rounds only its lower corners, since its upper edge meets the content.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingVertical: 24 },
  band: {
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
});
