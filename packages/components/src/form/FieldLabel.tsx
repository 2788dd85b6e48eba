import { Paragraph, type ParagraphProps } from '../typography/Paragraph';
import { RowWrapper } from '../typography/wrappers';

type FieldLabelProps = { label?: string; labelKind?: ParagraphProps['kind']; required?: boolean };

/** Label above a field, with a mark if the field is required. Without a label, there is no mark either. */
export const FieldLabel = ({ label, labelKind = 'medium', required = false }: FieldLabelProps) =>
  label ? (
    <RowWrapper kind="small">
      <Paragraph kind={labelKind}>
        {label}
        {required && <Paragraph kind="required">{'\u00A0*'}</Paragraph>}
      </Paragraph>
    </RowWrapper>
  ) : null;
