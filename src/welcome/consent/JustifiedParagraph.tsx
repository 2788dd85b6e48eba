/*
 * Sets justified text in a regular wrapper and passes its props on.
 */
import { JustifiedText, Wrapper, type ParagraphProps } from '@zq/components';

export const JustifiedParagraph = (props: ParagraphProps) => (
  <Wrapper kind="regular">
    <JustifiedText {...props} />
  </Wrapper>
);
