import { LineSeparator, Paragraph, Title, Wrapper } from '@zq/components';

/** One thing that is known of a beneficiary; what is not known leaves its title. */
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
