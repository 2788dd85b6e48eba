/*
 * Draws one purpose of the consent list: a title row, a text, and details that the customer can
 * unfold. Only the unfolding is state of this component. Answers belong to the parent: a switch
 * reads its value through `isPrivacyChecked` and reports a change through `onPrivacySwitchChange`,
 * and the same pair serves the purpose and its `childs`.
 */
import {
  CommonSwitch,
  FlexWrapper,
  Icon,
  Paragraph,
  RowWrapper,
  Touchable,
  Wrapper,
  palette,
} from '@zq/components';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { PrivacyCat } from '@/shared/analytics';
import { JustifiedParagraph } from './JustifiedParagraph';
import type { Purpose } from './purposes';
import { SeeMoreLinks } from './SeeMoreLinks';

/**
 * Both functions take the category as an argument, so they can be handed down unchanged to each
 * title row.
 */
type Choice = {
  isPrivacyChecked: (category: PrivacyCat) => boolean;
  /** Returns the callback for the switch of a purpose. */
  onPrivacySwitchChange: (category: PrivacyCat) => (isAccepted: boolean) => void;
};

/** Purpose with its switch. "Voir plus" opens its details. */
export const CmpParamItem = ({ purpose, ...choice }: Choice & { purpose: Purpose }) => {
  // `childs` falls back to an empty list, so the mapping below needs no check. `disabled` is
  // picked out because it also replaces the children's own value: purpose '4' doesn't set it, so
  // its child '4a' gets a switch.
  const { disabled, content, seeMoreText, seeMoreLinks, childs = [] } = purpose;
  const [isOpen, setIsOpen] = useState(false);

  // Children are drawn together with `seeMoreText`, so a purpose with `childs` needs that text for
  // them to appear. Links stand outside that condition, since purposes '5' and '3' have links but
  // no text. A child's links get an empty separator instead of the usual colon.
  return (
    <Wrapper marginHorizontal marginVertical>
      <PurposeTitle {...purpose} {...choice} />
      <JustifiedParagraph style={styles.text}>{content}</JustifiedParagraph>
      {isOpen && seeMoreText && (
        <>
          <JustifiedParagraph style={styles.text}>{seeMoreText}</JustifiedParagraph>
          {childs.map((child) => (
            <Wrapper key={child.id}>
              <PurposeTitle {...child} {...choice} disabled={disabled} />
              {child.content && <JustifiedParagraph style={styles.text}>{child.content}</JustifiedParagraph>}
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
        <Paragraph underLine style={styles.moreLabel}>
          {isOpen ? 'Voir moins' : 'Voir plus'}
        </Paragraph>
      </Touchable>
    </Wrapper>
  );
};

/** Title of a purpose with its switch, or with a check mark if the customer can't refuse it. */
const PurposeTitle = ({
  title,
  privacy_cat,
  disabled,
  isPrivacyChecked,
  onPrivacySwitchChange,
}: Choice & Pick<Purpose, 'title' | 'privacy_cat' | 'disabled'>) => (
  <Wrapper kind="small">
    <RowWrapper style={styles.title}>
      <FlexWrapper>
        <Paragraph kind="semi" accessibilityRole="header">
          {title}
        </Paragraph>
      </FlexWrapper>
      {disabled ? (
        <Icon name="input-valid" style={styles.check} />
      ) : (
        <CommonSwitch
          accessibilityLabel={title.replace('\n', ' ')}
          value={isPrivacyChecked(privacy_cat)}
          onValueChange={onPrivacySwitchChange(privacy_cat)}
        />
      )}
    </RowWrapper>
  </Wrapper>
);

const styles = StyleSheet.create({
  title: { alignItems: 'center', gap: 8 },
  text: { marginRight: 8 },
  check: { width: 24, height: 24, marginRight: 8 },
  more: { alignSelf: 'flex-start', paddingVertical: 12 },
  // The usual blue-grey of a paragraph is too pale to read on white.
  moreLabel: { color: palette.secondaryBlue },
});
