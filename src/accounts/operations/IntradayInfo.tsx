import { InfoModalADate } from '@/accounts/accountTexts';
import type { Carte } from '@/accounts/prestation';
import { isAccountHasCardLumerOrPindro } from './aggregateCard';
import { InfoBulleModal } from './InfoBulleModal';

/** Icon beside the title of a day. It explains operations that are still in progress. */
export const IntradayInfo = ({ cartes }: { cartes: readonly Carte[] }) => (
  <InfoBulleModal
    listParagraph={[
      InfoModalADate.INFO_PARAGRAPHE_1,
      isAccountHasCardLumerOrPindro(cartes) ? InfoModalADate.INFO_PARAGRAPHE_2 : '',
      InfoModalADate.INFO_PARAGRAPHE_3,
    ]}
    accessibilityLabel="Pop-In plus d'information sur vos opérations Intradays"
  />
);
