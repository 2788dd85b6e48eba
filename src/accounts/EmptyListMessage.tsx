/*
 * Stacks an optional icon, a centred text and the caller's children from top to bottom; it keeps
 * no state, and without `icon` the wrapper and its margins are left out too, so the text comes
 * first.
 */
import { Icon, SpokenParagraph, Wrapper, type IconSource } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = { icon?: IconSource; paragraph: string; children?: ReactNode };

/** Message shown instead of an empty list. */
export const EmptyListMessage = ({ icon, paragraph, children }: Props) => (
  <View>
    {icon && (
      <Wrapper centered marginVertical>
        <Icon name={icon} size={70} />
      </Wrapper>
    )}
    <Wrapper marginHorizontal="25%" style={styles.text}>
      <SpokenParagraph kind="semiLink" centered>
        {paragraph}
      </SpokenParagraph>
    </Wrapper>
    {children}
  </View>
);

const styles = StyleSheet.create({ text: { alignItems: 'center' } });
