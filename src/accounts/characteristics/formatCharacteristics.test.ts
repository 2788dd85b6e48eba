/*
 * Checks the label and value computed for a single node, then the list built for a whole payload.
 * Each table row goes through computeCellContent, which works out the two texts separately, so
 * either can be empty while the other is filled.
 */
import { computeCellContent, formatCharacteristics } from './formatCharacteristics';

/**
 * With posDecimale 2, valeur counts hundredths: 123_456 is expected as 1 234,56. Without devise
 * the expected symbol is €.
 */
const euros = (valeur: number, devise?: string) => ({ valeur, posDecimale: 2, devise });

// A null montant still selects the wording with a colon, because the field exists. The '$& brut'
// row proves that bank text is inserted literally, not read as a replacement pattern.
test.each([
  [{ type: 'SITU', dateSitu: '2024-03-31' }, 'Situation au 31/03/2024', ''],
  [{ type: 'SITU' }, 'Situation', ''],
  [
    { type: 'TAUX_EN_VIGUEUR', date: '2024-02-01', tauxNominal: 3.5 },
    'Taux en vigueur au 01/02/2024 :',
    '3.5%',
  ],
  [{ type: 'TAUX_EN_VIGUEUR', label: 'Brut' }, 'Taux en vigueur :', '%'],
  [{ type: 'TAUX_EN_VIGUEUR', date: '2024-02-01', tauxTranches: [], montantTranches: [] }, '', '%'],
  [{ type: 'PERIODICITE_VERS', periode: 'mensuel' }, 'Versement mensuel', ''],
  [{ type: 'PERIODICITE_VERS', periode: 'mensuel', montant: null }, 'Versement mensuel :', ''],
  [
    { type: 'PEP_TAUX', date1: '2024-01-01', date2: '2024-12-31' },
    'Taux révisable du 01/01/2024 au 31/12/2024 :',
    '',
  ],
  [{ type: 'ASV_AnneeEtMnt_001' }, 'Epargne constituée au 31/12/ :', ''],
  [
    { type: 'ASV_Mnt_001', montant: euros(123_456, 'GBP') },
    'Epargne constituée à la dernière date connue :',
    '1 234,56 £',
  ],
  [{ type: 'MONTANT', libelle: '$& brut', montant: euros(-5_000) }, '$& brut :', '- 50,00 €'],
  [{ type: 'RESERVE_DISPO', montant: { valeur: null, posDecimale: 2 } }, 'Réserve disponible :', ''],
  [{ type: 'DATE_OUV', date: '2023-12-31' }, 'Date d’ouverture :', '31/12/2023'],
  [{ type: 'FLUVIA_N_CB_ALT', libelle: '4970' }, 'N° CB Fluvia :', ''],
  [{ type: 'ASV_Lbl_002', libelle: 'Libre' }, '', 'Libre'],
  [{ type: 'SEPARATEUR' }, '', ''],
  [{ type: 'JAUGE', montantRestant: euros(1) }, '', ''],
  [{ type: 'constructor' }, '', ''],
])('%j', (node, label, value) => {
  expect(computeCellContent(node)).toEqual({ label, value });
});

test('returns undefined for a section without cells, and only the title for an empty one', () => {
  // The undefined entry keeps its place, so results line up with the payload's sections by index.
  expect(formatCharacteristics({ sections: [{ type: 'SITU' }, { type: 'CAR', cellules: [] }] })).toEqual([
    undefined,
    { id: 'CAR', title: 'Caractéristiques', data: [] },
  ]);
  expect(formatCharacteristics({})).toEqual([]);
});
