import { Link, Wrapper } from '@zq/components';

type Props = { children: string; onPress: () => void };

/** Link at the end of a sign-in step, for a customer who has forgotten what it asks for. */
export const ForgottenLink = ({ children, onPress }: Props) => (
  <Wrapper centered>
    <Link centered accessibilityLabel={children} onPress={onPress}>
      {children}
    </Link>
  </Wrapper>
);
