import { Paragraph, RowWrapper } from '@zq/components';

/** Says what the stars at the labels mean. */
export const RequiredFields = () => (
  <RowWrapper>
    <Paragraph kind="required">{'* '}</Paragraph>
    <Paragraph>Champs obligatoires</Paragraph>
  </RowWrapper>
);
