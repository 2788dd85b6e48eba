/*
 * Shows the title, the reference and the bank's HTML description of one operation. `onReadable` is
 * handed on to the web view, which is how the parent learns that the text can be read. A missing
 * title leaves an empty heading.
 */
import { LineSeparator, Paragraph, Tile, Title, TitleWithLine, Wrapper } from '@zq/components';
import { StyleSheet } from 'react-native';
import { AutoHeightWebview } from './AutoHeightWebview';
import type { TransactionInfo } from './transactionInfo';

/**
 * Without `contextHtml` there is no web view, so nothing here calls `onReadable`, and a parent
 * that waits for it must cover that case itself.
 */
type Props = { operation: TransactionInfo; onReadable: () => void };

/** Description of the operation, in the words of the bank. */
export const OperationDescription = ({ operation, onReadable }: Props) => (
  <>
    <Wrapper kind="regular">
      <TitleWithLine kind="secondary">{operation.transactionTitle ?? ''}</TitleWithLine>
    </Wrapper>
    <Wrapper kind="regular">
      <Tile innerStyle={styles.tile}>
        <Title kind="semi" centered>
          Référence de la transaction
        </Title>
        <Paragraph underLine centered>
          {operation.transactionId}
        </Paragraph>
        <LineSeparator style={styles.line} />
        {operation.contextHtml && (
          <AutoHeightWebview
            html={operation.contextHtml}
            title="Description de l’opération"
            onReadable={onReadable}
          />
        )}
      </Tile>
    </Wrapper>
  </>
);

const styles = StyleSheet.create({
  tile: { flexDirection: 'column', alignItems: 'center', gap: 8 },
  line: { alignSelf: 'stretch' },
});
