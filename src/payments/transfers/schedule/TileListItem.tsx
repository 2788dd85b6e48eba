import { Paragraph, Tile, Wrapper } from '@zq/components';
import { memo } from 'react';

/** Tile for one answer of a list. */
export const TileListItem = memo(({ label, onPress }: { label: string; onPress: () => void }) => (
  <Wrapper kind="small" marginHorizontal>
    <Tile accessibilityLabel={label} onPress={onPress}>
      <Paragraph kind="semi">{label}</Paragraph>
    </Tile>
  </Wrapper>
));
