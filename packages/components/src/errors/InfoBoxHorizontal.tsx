/*
 * Draws a tile without shadow that holds a pictogram for an error or an information, followed by
 * the content.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '../icons';
import { useTheme } from '../theme';
import { Tile } from '../tiles/Tile';
import { Paragraph } from '../typography/Paragraph';
import { FlexWrapper } from '../typography/wrappers';

/**
 * The keys are the kinds a caller may choose. The same key picks a style in the theme's
 * `modal.iconType`, so a new kind needs an entry there too.
 */
const kindSource = { error: 'picto_err', info: 'picto_info' } as const;

export type InfoBoxHorizontalProps = { children?: ReactNode; kind?: keyof typeof kindSource };

/**
 * Only a plain string gets a paragraph here. `{n} comptes` in JSX arrives as an array and is
 * passed on as it is, so such content must bring its own text component.
 */
export const InfoBoxHorizontal = ({ children, kind = 'info' }: InfoBoxHorizontalProps) => (
  <Tile isShadowVisible={false} innerStyle={styles.tile}>
    <Icon
      name={kindSource[kind]}
      size={32}
      style={[styles.pictogram, useTheme().components.modal.iconType[kind]]}
    />
    <FlexWrapper>
      {typeof children === 'string' ? <Paragraph kind="semiTitle">{children}</Paragraph> : children}
    </FlexWrapper>
  </Tile>
);

const styles = StyleSheet.create({
  tile: { alignItems: 'center', overflow: 'hidden' },
  pictogram: { marginRight: 8 },
});
