import { ContextualHelpStep, Title, Wrapper } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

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
    <Wrapper kind="small" marginHorizontal style={styles.title}>
      <Title kind="secondary">{title}</Title>
    </Wrapper>
    {children}
  </ContextualHelpStep>
);

const styles = StyleSheet.create({ title: { paddingTop: 8 } });
