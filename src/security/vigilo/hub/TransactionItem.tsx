import { useAnalyticsContext } from '@zq/analytics';
import {
  Paragraph,
  Tile,
  Title,
  Wrapper,
  type ParagraphProps,
  type TileProps,
  type WrapperProps,
} from '@zq/components';
import { formatUtcDate, type OobTransactionInfo } from '@zq/oob-sdk';
import { StyleSheet } from 'react-native';
import { openPlace } from '@/links/arrival';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import type { Navigation } from '@/shared/navigation/routes';
import { isLapsed } from '../isLapsed';
import { textsOf } from '../textsOf';
import { InfoMessageBox } from './InfoMessageBox';

const OPEN = ['PENDING', 'WAIT_CREATED'];

type Props = { transaction: OobTransactionInfo; navigate: Navigation['navigate'] };

/** Operation in a list. An open one leads to its approval, one that has ended to its details. */
export const TransactionItem = ({ transaction, navigate }: Props) => {
  const { trackClick } = useAnalyticsContext();
  const { transactionId, transactionTitle, transactionStatus } = transaction;
  if (isLapsed(transaction)) {
    return null;
  }
  const isOpen = OPEN.includes(transactionStatus);
  const texts = textsOf(transaction);

  const open = () => {
    if (isOpen) {
      openPlace({ screen: OobRoutes.VALIDATE_TRANSACTION, params: { transactionId } });
      trackClick.oobTransactionSelect();
    } else {
      navigate(OobRoutes.TRANSACTION_DETAIL, { transaction });
    }
  };

  return (
    <Wrapper kind="regular">
      <Wrapper marginHorizontal={8}>
        <StyledTile isLastItem={!isOpen} onPress={open}>
          <Title kind="semi">{transactionTitle}</Title>
          {texts.ligne2 && <Line>{texts.ligne2}</Line>}
          {texts.ligne4 && <Line>{texts.ligne4}</Line>}
          <RightParagraph kind="medium">{formatUtcDate(texts.sea_transactionDateBegin)}</RightParagraph>
        </StyledTile>
      </Wrapper>
      {isOpen && (
        <InfoMessageBox>{`À valider avant le ${formatUtcDate(texts.sea_transactionDateEnd)}`}</InfoMessageBox>
      )}
    </Wrapper>
  );
};

const Line = ({ children }: { children: string }) => (
  <StyledWrapper>
    <Paragraph kind="medium">{children}</Paragraph>
  </StyledWrapper>
);

export const StyledTile = (props: TileProps) => <Tile {...props} innerStyle={styles.tile} />;

export const StyledWrapper = (props: WrapperProps) => <Wrapper {...props} style={styles.line} />;

export const RightParagraph = (props: ParagraphProps) => <Paragraph {...props} style={styles.right} />;

const styles = StyleSheet.create({
  tile: { flexDirection: 'column' },
  line: { marginTop: 4 },
  right: { textAlign: 'right' },
});
