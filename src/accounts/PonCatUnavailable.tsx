import { Page, Paragraph, Wrapper } from '@zq/components';

/** In the place of what only the bank's site can show. */
export const PonCatUnavailable = () => (
  <Page forceInset={NO_TOP}>
    <Wrapper marginHorizontal marginVertical>
      <Paragraph centered>
        Cette fonctionnalité n'existe pas sur l'application mobile. Veuillez-vous connecter sur le site pour
        plus d'informations.
      </Paragraph>
    </Wrapper>
  </Page>
);

const NO_TOP = { top: 'never' } as const;
