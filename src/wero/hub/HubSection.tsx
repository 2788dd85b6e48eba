import { ContextualHelpStep, Title, Wrapper } from '@zq/components';
import type { ReactNode } from 'react';

type Props = {
  /** By which the guided tour finds it. */
  name: string;
  title: string;
  /** Scrolls it into sight for the tour. */
  inFocus?: () => void;
  children: ReactNode;
};

export const HubSection = ({ name, title, inFocus, children }: Props) => (
  <ContextualHelpStep name={name} padding={0} isScrollToEnd={inFocus}>
    <Wrapper kind="small" marginHorizontal>
      <Title kind="secondary">{title}</Title>
    </Wrapper>
    {children}
  </ContextualHelpStep>
);
