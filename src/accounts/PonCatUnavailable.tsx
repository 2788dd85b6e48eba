import { Page, Paragraph, Wrapper } from '@zq/components';

/** Page of a term deposit, for as long as only the bank's website can show its details. */
export const PonCatUnavailable = () => (
  <Page>
    <Wrapper marginHorizontal marginVertical>
      <Paragraph centered>
        Cette fonctionnalité n'existe pas sur l'application mobile. Veuillez-vous connecter sur le site pour
        plus d'informations.
      </Paragraph>
    </Wrapper>
  </Page>
);
