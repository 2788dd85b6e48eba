import { Paragraph, RowWrapper } from '@zq/components';

/** Explains the asterisks at the labels. */
export const RequiredFields = () => (
  <RowWrapper>
    <Paragraph kind="required">{'* '}</Paragraph>
    <Paragraph>Champs obligatoires</Paragraph>
  </RowWrapper>
);
