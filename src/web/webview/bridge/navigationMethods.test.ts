/*
 * Checks what calls from a page do to its screen and where they lead, using a fake page and a fake
 * `navigation` object that records titles and parameters. For transfers, the navigation helper is
 * replaced as well, so that the target can be read without opening it.
 */
import { ReactNavigationHelper } from '@zq/core';
import { createPage } from './callMethod';

const openScreen = () => {
  const navigation = { isFocused: () => true, setOptions: jest.fn(), setParams: jest.fn() };
  const page = createPage();
  return {
    ...navigation,
    answers: page.answers,
    // Takes the same arguments as the page's own `call`, and adds the fake navigation to each.
    call: (...[name, parameters]: Parameters<typeof page.call>) =>
      page.call(name, parameters, { navigation }),
  };
};

// The title is judged before it is trimmed: "Connexion" is refused, while " Connexion" passes and
// loses its space.
test.each([
  [' Mes documents ', 'Mes documents'],
  [' Connexion', 'Connexion'],
  ['Connexion', undefined],
  ['  ', undefined],
  [undefined, undefined],
])('a page that calls itself "%s" gives its screen the title "%s"', async (libelle, title) => {
  const { call, setOptions } = openScreen();
  await call('initBarreNavigation', { libelle });
  expect(setOptions.mock.calls).toEqual(title ? [[{ title }]] : []);
});

test('shows a menu only if it has a title and a list of entries', async () => {
  const { call, setParams, answers } = openScreen();
  await call('menuContextuel', { titre: 'Menu' });
  await call('menuContextuel', { rubriques: ['Un'] });
  await call('menuContextuel', { titre: 'Menu', rubriques: 'Un' });
  // A title alone, entries alone and entries that are not a list all leave the screen as it was.
  expect(setParams).not.toHaveBeenCalled();

  await call('menuContextuel', { titre: 'Menu', rubriques: ['Un', 'Deux'] });
  const { contextMenu } = setParams.mock.calls[0][0];
  expect(contextMenu).toMatchObject({ titre: 'Menu', rubriques: [{ titre: 'Un' }, { titre: 'Deux' }] });
  // Presses the second entry. The page counts from 1, so index 1 is reported as "2".
  contextMenu.rubriques[1].action();
  expect(answers).toEqual(['callback_menuContextuelRubriqueCliquee("2");']);
});

// The decimal code moves the point: "41267" with "2" gives 412.67, and without a code the amount
// stays 41267. A text may have spaces between thousands and a decimal comma. Points between
// thousands, exponents, negative amounts, and a comma together with a code give null.
test.each([
  [{ valeurMontant: '41267', codeDecimalisation: '2', codeDevise: 'EUR' }, 412.67],
  [{ valeurMontant: 41267 }, 41267],
  [412.67, 412.67],
  ['1 234,50', 1234.5],
  ['1.234,50', null],
  [{ valeurMontant: '412,67', codeDecimalisation: 2 }, null],
  ['1e3', null],
  [-5, null],
  [null, null],
])(
  'reads the amount %j of a renewed transfer as %j, and all else as a text',
  async (montantVirement, amount) => {
    // Clears the calls of the row before, so that the first call is the one of this row.
    const navigate = jest.spyOn(ReactNavigationHelper, 'navigate').mockReset();
    await openScreen().call('renouvelerVirementPonctuel', {
      idPrestationEmetteur: 'FR76',
      montantVirement,
      motifVirement: 2026,
      paymentReference: 417,
    });
    // The missing beneficiary becomes an empty text, and the numbers 2026 and 417 become texts.
    expect(navigate.mock.calls[0][1]).toMatchObject({
      params: {
        params: {
          paramsRenewViPon: {
            idPrestationEmetteur: 'FR76',
            idPrestationBeneficiaire: '',
            montantVirement: amount,
            motifVirement: '2026',
            paymentReference: '417',
          },
        },
      },
    });
  },
);
