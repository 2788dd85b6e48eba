/*
 * Draws one consent purpose with its switch, and unfolds its details on demand. The choices
 * themselves are not kept here: a switch reads the consent it is given and reports a change
 * through onChoose, so it shows the new value once the parent passes an updated consent. Only the
 * folding is local state. Child purposes reuse the same title row as their parent.
 */
import { CommonSwitch, FlexWrapper, Icon, Paragraph, RowWrapper, Touchable, Wrapper } from '@zq/components';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { PrivacyCat, PrivacyConsent } from '@/analytics';
import { JustifiedParagraph } from './JustifiedParagraph';
import type { Purpose } from './purposes';
import { SeeMoreLinks } from './SeeMoreLinks';

type Props = {
  purpose: Purpose;
  /**
   * A category counts as accepted only when its value is the string '1'; any other value, or none,
   * shows the switch as off.
   */
  consent: PrivacyConsent;
  /**
   * Receives the purpose's own privacy_cat, so a parent and a child that share a category move
   * together.
   */
  onChoose: (category: PrivacyCat, isAccepted: boolean) => void;
};

/** A purpose, with what belongs to it behind "Voir plus". */
export const CmpParamItem = ({ purpose, consent, onChoose }: Props) => {
  // The parent's disabled flag also replaces each child's own, so the children of a locked purpose
  // show a check mark too. Children appear only along with seeMoreText, whereas the purpose's
  // links need no such text.
  const { disabled, content, seeMoreText, seeMoreLinks, childs = [] } = purpose;
  // Each purpose starts folded and opens independently of the others.
  const [isOpen, setIsOpen] = useState(false);

  return (
    <Wrapper marginHorizontal marginVertical>
      <PurposeTitle purpose={purpose} consent={consent} onChoose={onChoose} />
      <JustifiedParagraph>{content}</JustifiedParagraph>
      {isOpen && seeMoreText && (
        <>
          <JustifiedParagraph>{seeMoreText}</JustifiedParagraph>
          {childs.map((child) => (
            <Wrapper key={child.id}>
              <PurposeTitle purpose={{ ...child, disabled }} consent={consent} onChoose={onChoose} />
              {child.content && <JustifiedParagraph>{child.content}</JustifiedParagraph>}
              {child.seeMoreLinks && <SeeMoreLinks links={child.seeMoreLinks} separator="" />}
            </Wrapper>
          ))}
        </>
      )}
      {isOpen && seeMoreLinks && <SeeMoreLinks links={seeMoreLinks} />}
      <Touchable
        aria-expanded={isOpen}
        accessibilityHint={purpose.title}
        style={styles.more}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Paragraph kindColor="blueGrey" underLine>
          {isOpen ? 'Voir moins' : 'Voir plus'}
        </Paragraph>
      </Touchable>
    </Wrapper>
  );
};

/** A check mark stands where there is nothing to choose. */
const PurposeTitle = ({ purpose: { title, privacy_cat, disabled }, consent, onChoose }: Props) => (
  <Wrapper kind="small">
    <RowWrapper style={styles.title}>
      <FlexWrapper>
        <Paragraph kind="semi">{title}</Paragraph>
      </FlexWrapper>
      {disabled ? (
        <Icon name="input-valid" style={styles.check} />
      ) : (
        <CommonSwitch
          accessibilityLabel={title.replace('\n', ' ')}
          value={consent[privacy_cat] === '1'}
          onValueChange={(isAccepted) => onChoose(privacy_cat, isAccepted)}
        />
      )}
    </RowWrapper>
  </Wrapper>
);

const styles = StyleSheet.create({
  title: { alignItems: 'center', gap: 8 },
  check: { width: 24, height: 24, marginRight: 8 },
  more: { alignSelf: 'flex-start', paddingVertical: 12 },
});
