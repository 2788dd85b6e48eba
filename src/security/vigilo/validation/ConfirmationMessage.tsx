/*
 * Tells the customer that the operation was approved. A card payment sends the customer back to
 * the merchant's site, and the other kinds get a general sentence. HTML from the bank, if there is
 * some, follows below `Outcome`.
 */
import { Paragraph, Title } from '@zq/components';
import { StyleSheet } from 'react-native';
import { Outcome } from '@/shared/navigation/Outcome';
import { AutoHeightWebview } from './AutoHeightWebview';
import { SeaTemplateId } from './SeaTemplateId';

/**
 * `seaTemplateId` is a plain string, so a missing or unknown value leads to the general sentence.
 */
type Props = { seaTemplateId?: string; templateHTML?: string };

export const ConfirmationMessage = ({ seaTemplateId, templateHTML }: Props) => (
  <>
    <Outcome style={styles.outcome}>
      {seaTemplateId === SeaTemplateId.SEA_T_3DS ? (
        <>
          <Title kind="primary" kindColor="positive" centered>
            Authentification réussie.
          </Title>
          <Paragraph kind="semiLarge" centered>
            Pour finaliser votre transaction veuillez retourner sur le site du commerçant.
          </Paragraph>
        </>
      ) : (
        <Paragraph kind="large" centered>
          Cette opération a bien été validée.
        </Paragraph>
      )}
    </Outcome>
    {templateHTML && <AutoHeightWebview html={templateHTML} title="Opération validée" />}
  </>
);

const styles = StyleSheet.create({ outcome: { alignItems: 'center', gap: 16 } });
