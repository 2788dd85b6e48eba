/*
 * Lists each palette entry as a swatch followed by its name and value.
 */
import { View } from 'react-native';
import { Paragraph, RowWrapper, Wrapper, palette } from '../../src';

/**
 * The grey border keeps a swatch visible when its colour equals the background. Names are object
 * keys, hence unique as React keys.
 */
export const PaletteSection = () => (
  <Wrapper marginHorizontal marginVertical>
    {Object.entries(palette).map(([name, color]) => (
      <RowWrapper key={name} kind="tiny" style={{ alignItems: 'center', gap: 12 }}>
        <View
          style={{
            width: 48,
            height: 24,
            backgroundColor: color,
            borderWidth: 1,
            borderColor: palette.grey400,
          }}
        />
        <Paragraph kind="captionSmall">{`${name} ${color}`}</Paragraph>
      </RowWrapper>
    ))}
  </Wrapper>
);
