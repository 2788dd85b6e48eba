import { StyleSheet, View } from 'react-native';
import { obfuscateAccountNumber } from '../amount/masking';
import { Paragraph, type ParagraphProps } from '../typography/Paragraph';
import { Wrapper } from '../typography/Wrapper';
import { Tag } from './Tag';

export type AccountNumberProps = {
  children: string;
  /** Shows only the last four characters. */
  isNumberFormatted?: boolean;
  prefix?: string;
  suffix?: string;
  kind?: ParagraphProps['kind'];
  /** Hides the number, but not the texts around it. */
  maskNumber?: boolean;
  additionnalLabel?: string;
  additionnalLabelColor?: ParagraphProps['kindColor'];
  isClosed?: boolean;
};

export const AccountNumber = ({
  children,
  isNumberFormatted = false,
  prefix,
  suffix,
  kind = 'captionMedium',
  maskNumber = false,
  additionnalLabel,
  additionnalLabelColor = 'regular',
  isClosed = false,
}: AccountNumberProps) => (
  <View style={[styles.line, !!suffix && styles.lowered]}>
    {!!prefix && <Paragraph kind={kind}>{prefix}</Paragraph>}
    {!maskNumber && (
      <Paragraph kind={kind} style={styles.number}>
        {isNumberFormatted ? obfuscateAccountNumber(children) : children}
      </Paragraph>
    )}
    {!!suffix && <Paragraph kind="captionSmallReverse">{suffix}</Paragraph>}
    {isClosed && (
      <Wrapper kind="micro" marginHorizontal={8} style={styles.closed}>
        <Tag outline tagcolor="transparent" kind="tiny">
          Clôturé
        </Tag>
      </Wrapper>
    )}
    {!!additionnalLabel && (
      <Paragraph kind="tinyBold" kindColor={additionnalLabelColor}>
        {additionnalLabel}
      </Paragraph>
    )}
  </View>
);

const styles = StyleSheet.create({
  // Texts that don't fit beside the number wrap below it.
  line: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, alignItems: 'center', columnGap: 8 },
  // An IBAN has no spaces at which enlarged text could wrap, so it has to shrink.
  number: { flexShrink: 1, minWidth: 0 },
  // The suffix has a background, which would touch the letters above it.
  lowered: { top: 2 },
  closed: { marginTop: 4 },
});
