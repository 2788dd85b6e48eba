/*
 * Draws the assistant's field above a list of frequent subjects and hands each press to its
 * caller. The block keeps no state, and neither navigates nor tracks by itself.
 */
import {
  Icon,
  ImportantParagraph,
  LineSeparator,
  Paragraph,
  Tile,
  Title,
  Wrapper,
  useDimensions,
} from '@zq/components';
import { StyleSheet } from 'react-native';
import { KwiboInputMask } from '@/web/assistant/KwiboInputMask';
import { listUrlContact, type FrequentCategory } from './contactItems';

/**
 * `onCategoryPress` gets the whole category and not just its title, because the caller runs the
 * category's own `onPress` and reports its text. The titles also serve as React keys in the list,
 * so two categories must not share one.
 */
type AssistantBlockProps = { onAsk: () => void; onCategoryPress: (category: FrequentCategory) => void };

/** Field that opens the assistant, with links to the subjects that customers ask about most often. */
export const AssistantBlock = ({ onAsk, onCategoryPress }: AssistantBlockProps) => (
  <Wrapper marginHorizontal marginVertical>
    <Heading title="Kwibo votre assistant virtuel" text="Rédigez votre demande, Kwibo vous répondra" />
    <KwiboInputMask
      placeholder="Exemple : augmenter mon plafond"
      accessibilityLabel="Ouvrir votre assistant virtuel Kwibo"
      onPress={onAsk}
      style={styles.field}
    />
    <LineSeparator style={styles.separator} />
    <Heading title="Catégories fréquentes" text="Sélectionnez le motif, obtenez une réponse en trois clics" />
    {listUrlContact.map((category) => (
      <Tile key={category.texts.title} onPress={() => onCategoryPress(category)} innerStyle={styles.category}>
        <Icon name={category.icon} size={24} />
        <ImportantParagraph kind="semi" centered style={styles.title}>
          {category.texts.title}
        </ImportantParagraph>
        <Icon name="ico_chevron_right" size={24} />
      </Tile>
    ))}
  </Wrapper>
);

/**
 * Shared by both parts of the block, so their texts shrink together on a small device.
 */
const Heading = ({ title, text }: { title: string; text: string }) => (
  <Wrapper kind="regular">
    <Title kind="secondary">{title}</Title>
    <Paragraph kind={useDimensions().isSmallDevice ? 'captionMedium' : 'regular'} kindColor="greyLight">
      {text}
    </Paragraph>
  </Wrapper>
);

/**
 * The title takes all the room between the two icons, which keeps the chevron at the right edge.
 * The field has only a minimum height, so it can grow with its content.
 */
const styles = StyleSheet.create({
  field: { minHeight: 48 },
  separator: { marginVertical: 24 },
  category: { alignItems: 'center', marginBottom: 4 },
  title: { flex: 1, marginHorizontal: 12 },
});
