import { Link, Wrapper } from '@zq/components';

type Props = { children: string; onPress: () => void };

/** Closes a step of the sign-in: the way out for a customer who can't go on. */
export const ForgottenLink = ({ children, onPress }: Props) => (
  <Wrapper centered>
    <Link centered accessibilityLabel={children} onPress={onPress}>
      {children}
    </Link>
  </Wrapper>
);
