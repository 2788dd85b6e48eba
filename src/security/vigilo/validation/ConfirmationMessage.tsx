import { SpokenParagraph, SpokenTitle } from '@zq/components';
import { AutoHeightWebview } from './AutoHeightWebview';
import { SeaTemplateId } from './SeaTemplateId';

type Props = { seaTemplateId?: string; templateHTML?: string };

export const ConfirmationMessage = ({ seaTemplateId, templateHTML }: Props) => (
  <>
    {seaTemplateId === SeaTemplateId.SEA_T_3DS ? (
      <>
        <SpokenTitle kind="primary" kindColor="positive" centered>
          Authentification réussie.
        </SpokenTitle>
        <SpokenParagraph kind="semiLarge" centered>
          Pour finaliser votre transaction veuillez retourner sur le site du commerçant.
        </SpokenParagraph>
      </>
    ) : (
      <SpokenParagraph kind="large" centered>
        Cette opération a bien été validée.
      </SpokenParagraph>
    )}
    {templateHTML && <AutoHeightWebview html={templateHTML} title="Opération validée" />}
  </>
);
