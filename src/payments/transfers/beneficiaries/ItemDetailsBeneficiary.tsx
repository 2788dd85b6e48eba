import { LineSeparator, Paragraph, Title, Wrapper } from '@zq/components';

/** Entry of a beneficiary's details. Without a value, only the title is shown. */
export const ItemDetailsBeneficiary = ({ title, result }: { title?: string; result?: string }) => (
  <Wrapper kind="small">
    {!!title && (
      <Title kind="semi" accessibilityRole="text">
        {title}
      </Title>
    )}
    {!!result && <Paragraph kind="regular">{result}</Paragraph>}
    <LineSeparator />
  </Wrapper>
);
