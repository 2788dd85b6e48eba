import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFullBleed } from '../page/column';
import { Paragraph } from '../typography/Paragraph';
import type { SpacingKind } from '../typography/spacing';
import { TitleWithLine } from '../typography/TitleWithLine';
import { Wrapper } from '../typography/Wrapper';
import { HeaderBackground } from './HeaderBackground';

/** Header heights, by kind. */
export const kindValues = { regular: 96, small: 88, large: 184 } as const;

export type HeaderKind = keyof typeof kindValues;

export const kindType = Object.keys(kindValues) as HeaderKind[];

export type HeaderCommonProps = {
  title?: string;
  preTitle?: string;
  /** Shown at the top right. */
  children?: ReactNode;
  leftChildren?: ReactNode;
  centerChildren?: ReactNode;
  bottomChildren?: ReactNode;
  /** Space below the header. */
  wrapperKind?: SpacingKind;
  kind?: HeaderKind;
  headerHeight?: number;
  alignTop?: boolean;
  accessibilityLabel?: string;
};

/** Large header inside a page: a title on a red band. */
export const HeaderCommon = memo(
  ({
    title = '',
    preTitle,
    children,
    leftChildren,
    centerChildren,
    bottomChildren,
    wrapperKind,
    kind = 'regular',
    headerHeight,
    alignTop = false,
    accessibilityLabel,
  }: HeaderCommonProps) => (
    // Only a minimum height, because a title that wraps or is enlarged needs more room.
    <Wrapper
      testID="HeaderWrapper"
      kind={wrapperKind}
      style={[{ minHeight: headerHeight ?? kindValues[kind] }, useFullBleed()]}
    >
      <HeaderBackground
        noFlex
        style={[styles.band, alignTop && styles.top, !!children && styles.besideButton]}
      >
        {preTitle ? (
          <Paragraph kind="caption" kindColor="reverse">
            {preTitle}
          </Paragraph>
        ) : null}
        {leftChildren ? <View style={styles.left}>{leftChildren}</View> : null}
        {title ? (
          <TitleWithLine kind="primary" kindColor="reverse" centered accessibilityLabel={accessibilityLabel}>
            {title}
          </TitleWithLine>
        ) : null}
        {children ? <View style={styles.right}>{children}</View> : null}
        {centerChildren}
        {bottomChildren ? <View style={styles.bottom}>{bottomChildren}</View> : null}
      </HeaderBackground>
    </Wrapper>
  ),
);

const styles = StyleSheet.create({
  band: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 8 },
  // Makes a long title wrap before it reaches the button.
  besideButton: { paddingHorizontal: 48 },
  top: { justifyContent: 'flex-start', paddingVertical: 0 },
  // Above the centre content, which can be wide enough to take its touches.
  left: { position: 'absolute', top: 16, left: 0, zIndex: 1 },
  right: { position: 'absolute', top: 8, right: 0 },
  bottom: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
