import {
  SpokenParagraph,
  SpokenTitle,
  getMaxFontSizeMultiplier,
  useColumnWidth,
  useComponentsTheme,
} from '@zq/components';
import { AutoHeightWebview } from './AutoHeightWebview';
import { SeaTemplateId } from './SeaTemplateId';

type Props = { seaTemplateId?: string; templateHTML?: string };

export const ConfirmationMessage = ({ seaTemplateId, templateHTML }: Props) => (
  <>
    {seaTemplateId === SeaTemplateId.SEA_T_3DS ? (
      <>
        <Success />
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

/**
 * Title that shrinks to the width of the phone. With large text, its first word would otherwise be too wide.
 */
const Success = () => {
  const room = (useColumnWidth() - MARGINS) / (WORD_IN_EMS * getMaxFontSizeMultiplier());
  const { fontSize } = useComponentsTheme().components.common.title.primary;
  return (
    <SpokenTitle kind="primary" kindColor="positive" centered style={{ fontSize: Math.min(fontSize, room) }}>
      Authentification réussie.
    </SpokenTitle>
  );
};

const MARGINS = 48;
const WORD_IN_EMS = 11;
