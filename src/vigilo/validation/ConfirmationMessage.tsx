/*
 * Tells the customer that an operation has been validated. The `SEA_T_3DS` template gets a title
 * and sends them back to the merchant's site; another or absent id gets one general sentence. A
 * `templateHTML` that isn't empty is shown beneath either text.
 */
import { Paragraph, Title } from '@zq/components';
import { AutoHeightWebview } from './AutoHeightWebview';
import { SeaTemplateId } from './SeaTemplateId';

type Props = { seaTemplateId?: string; templateHTML?: string };

export const ConfirmationMessage = ({ seaTemplateId, templateHTML }: Props) => (
  <>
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
    {templateHTML && <AutoHeightWebview html={templateHTML} title="Opération validée" />}
  </>
);
