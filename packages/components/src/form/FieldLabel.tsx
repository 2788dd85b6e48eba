import { Paragraph, type ParagraphProps } from '../typography/Paragraph';
import { RowWrapper } from '../typography/wrappers';

type FieldLabelProps = { label?: string; labelKind?: ParagraphProps['kind']; required?: boolean };

/** The label above a field; a field without one has no mark of being required either. */
export const FieldLabel = ({ label, labelKind = 'medium', required = false }: FieldLabelProps) =>
  label ? (
    <RowWrapper kind="small">
      <Paragraph kind={labelKind}>
        {label}
        {required && <Paragraph kind="required">{'\u00A0*'}</Paragraph>}
      </Paragraph>
    </RowWrapper>
  ) : null;
