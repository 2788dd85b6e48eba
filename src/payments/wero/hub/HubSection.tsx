import { ContextualHelpStep, Title, Wrapper } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

type Props = {
  /** Name by which the guided tour finds the section. */
  name: string;
  title: string;
  /** Scrolls to the section when the tour reaches it. */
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
