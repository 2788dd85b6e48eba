/*
 * Turns a list of links into a grid of icons that can be pressed. Links whose `show` isn't true
 * are dropped first. `Grid` then sizes a cell for each of the others and calls back for its
 * content, and a press hands the whole link object to `onItemPress`.
 */
import { useCallback } from 'react';
import type { IconSource, Picture } from '../icons';
import { Grid, type GridProps } from './Grid';
import { IconGridItem, type IconGridItemProps } from './IconGridItem';

export type GridLink = {
  id: string | number;
  texts: { title: string };
  icon: IconSource | Picture;
  /** Links are hidden unless this is true. */
  show?: boolean;
  stickerLabel?: string;
  /**
   * Such a link gets the width between the outer margins instead of one column.
   */
  fullWidth?: boolean;
};

export type GridLinksProps<Link extends GridLink> = Pick<
  GridProps<Link>,
  'isLandscape' | 'kind' | 'maxItemsPerRow'
> &
  Pick<IconGridItemProps, 'centerText'> & {
    links: readonly Link[];
    onItemPress?: (link: Link) => void;
  };

/** Grid of icons that lead to pages. */
export const GridLinks = <Link extends GridLink>({
  links,
  onItemPress,
  kind = 'standard',
  centerText = true,
  ...grid
}: GridLinksProps<Link>) => {
  const press = useCallback((link: Link) => () => onItemPress?.(link), [onItemPress]);
  return (
    <Grid
      {...grid}
      kind={kind}
      items={links.filter(({ show }) => show)}
      itemDimension={96}
      keyExtractor={keyOf}
      renderItem={(link) => (
        <IconGridItem
          icon={link.icon}
          caption={link.texts.title}
          stickerLabel={link.stickerLabel}
          kind={kind}
          centerText={centerText}
          onPress={press(link)}
        />
      )}
    />
  );
};

/**
 * Links that share an id still get distinct keys if their titles differ: id 7 with title "Cartes"
 * gives "7-Cartes".
 */
const keyOf = ({ id, texts }: GridLink) => `${id}-${texts.title}`;
