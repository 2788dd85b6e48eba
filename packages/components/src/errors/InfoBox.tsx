/*
 * Draws a centred box with a small text and, unless `withIcon` is false, an information icon above
 * it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons';
import { useTheme } from '../theme';
import { Paragraph } from '../typography/Paragraph';
import { Wrapper } from '../typography/Wrapper';

export type InfoBoxProps = { children?: ReactNode; isSmallDevice?: boolean; withIcon?: boolean };

/**
 * The theme's style comes last, so it wins wherever it sets the same property as the styles below.
 */
export const InfoBox = ({ children, isSmallDevice = false, withIcon = true }: InfoBoxProps) => (
  <View style={[styles.box, isSmallDevice && styles.tight, useTheme().components.infoBox]}>
    {withIcon && (
      <Wrapper kind="small">
        <Icon name="ico_message_info" size={32} />
      </Wrapper>
    )}
    <Paragraph kind="tiny" centered>
      {children}
    </Paragraph>
  </View>
);

/**
 * `tight` replaces only the vertical padding of `box`: 16 and 24 become 8 and 12, while the sides
 * keep 32.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    paddingHorizontal: 32,
    paddingTop: 16,
    paddingBottom: 24,
  },
  tight: { paddingTop: 8, paddingBottom: 12 },
});
