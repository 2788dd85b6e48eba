/*
 * Shows link grids, context menus and category tiles with a common handler that does nothing. One
 * list of links feeds both grids: it is built from icon and title pairs, one link gains a sticker,
 * and the second grid adds its own width flag on copies.
 */
import {
  CategoryTile,
  ContextMenu,
  ContextMenuButton,
  ContextMenuTile,
  GridLinks,
  Paragraph,
  Wrapper,
  type GridLink,
} from '../../src';
import { Example } from '../Example';

/**
 * Returning undefined lets one function fit the various press callbacks below.
 */
const press = () => undefined;

/**
 * The const assertion keeps the icon names as literal types, which plain strings would lose before
 * reaching GridLink. Each title doubles as the id, so two links must not share a title.
 */
const links: GridLink[] = (
  [
    ['ico_virement_active', 'Effectuer un virement'],
    ['ico_cartes_active', 'Gérer mes cartes'],
    ['ico_insurance', 'Assurances'],
    ['ico_budget', 'Gestion de budget'],
    ['ico_external_account', 'Comptes externes'],
    ['ico_contact_active', 'Contacter mon conseiller'],
  ] as const
).map(([icon, title]) => ({ id: title, icon, texts: { title }, show: true }));

/**
 * Only index 1, 'Gérer mes cartes', is replaced by a copy with the sticker; the other entries
 * remain the same objects as in links.
 */
const withSticker = links.map((link, index) => (index === 1 ? { ...link, stickerLabel: 'Nouveau' } : link));

/**
 * For the rectangle grid, fullWidth is true at index 0 and false elsewhere. It is set on fresh
 * copies, so the standard grid above, which uses the same array, is unaffected. The context menu
 * items cover a plain, a disabled and a right-icon case.
 */
export const MenusSection = () => (
  <Wrapper marginVertical>
    <Wrapper marginHorizontal>
      <Paragraph kind="captionSmall">GridLinks standard</Paragraph>
    </Wrapper>
    <GridLinks links={withSticker} onItemPress={press} />
    <Wrapper marginHorizontal>
      <Paragraph kind="captionSmall">
        GridLinks rectangle, deux par rangée, le premier sur la largeur
      </Paragraph>
    </Wrapper>
    <GridLinks
      links={withSticker.map((link, index) => ({ ...link, fullWidth: index === 0 }))}
      kind="rectangle"
      maxItemsPerRow={2}
      onItemPress={press}
    />
    <Example name="ContextMenu">
      <ContextMenu>
        <ContextMenu.Item icon="ico_widget_hide" label="Masquer ce widget" onPress={press} />
        <ContextMenu.Item icon="ico_budget" label="Gestion de budget" isDisabled onPress={press} />
        <ContextMenu.Item
          icon="ico_settings"
          label="Paramétrer mes comptes et services"
          iconRight="ico_chevron_right"
          iconRightStyle={{ width: 16, height: 16 }}
          onPress={press}
        />
      </ContextMenu>
    </Example>
    <Example name="ContextMenuTile">
      <ContextMenuTile icon="ico_add" label="Ajouter une banque" isLastItem={false} onPress={press} />
      <ContextMenuTile label="Sans icône" isFirstItem={false} onPress={press} />
    </Example>
    <Example name="ContextMenuButton">
      <Wrapper style={{ alignItems: 'flex-start' }}>
        <ContextMenuButton kind="dark" onPress={press} />
      </Wrapper>
    </Example>
    <Example name="CategoryTile">
      <CategoryTile
        icon="operations/logement"
        label="Logement"
        actionIcon="ico_chevron_right"
        onPress={press}
      />
      <CategoryTile label="Assurance habitation et charges de copropriété du trimestre" onPress={press} />
    </Example>
  </Wrapper>
);
