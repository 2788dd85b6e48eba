/*
 * Checks how bank records become models of booked and future operations, and how these are grouped
 * by day. Small builders make partial records, tests override the fields they are about, and
 * sections are compared by title and content. The time zone tests change the environment of the
 * whole process, so it is put back after each test.
 */
import { runInThisContext } from 'node:vm';
import {
  mapOperationDTOtoOperationModel,
  mapOperationFutureDTOtoOperationModel,
  mapOperationsSectionByDate,
} from './models';
import {
  isOperationCouranteDTO,
  isOperationMereCourante,
  type OperationCouranteDTO,
  type OperationFutureDTO,
} from './records';

/**
 * The cast allows records with missing or invalid fields. The label repeats the id, and the empty
 * list of purchases makes the operation a non-aggregate unless `more` replaces it.
 */
const booked = (idOpe: string, dateOpe: string | number, more: object = {}) =>
  ({
    idOpe,
    dateOpe,
    mnt: -12.5,
    libOpe: idOpe,
    listeOpeFilles: [],
    ...more,
  }) as unknown as OperationCouranteDTO;

const future = (more: object = {}) =>
  ({
    idOpe: '1',
    montant: { value: '-45.20' },
    libelle: 'VISA',
    libelleAAfficher: 'Carte Visa',
    operationsFilles: [],
    dateEcheance: '2024-01-31',
    ...more,
  }) as unknown as OperationFutureDTO;

/**
 * Reads `data`, which creates the models of each section, and reduces them to ids so that order
 * and grouping can be compared.
 */
const sectionsOf = (records?: OperationCouranteDTO[]) =>
  mapOperationsSectionByDate(records, 'dateOpe', mapOperationDTOtoOperationModel).map(({ title, data }) => [
    title,
    data.map(({ idOpe }) => idOpe),
  ]);

describe('date sections', () => {
  const zones = ['Europe/Paris', 'America/Martinique', 'Pacific/Noumea'];
  // Jest gives tests their own copy of `process`, and a change to its `env` doesn't reach the real
  // environment. Running the expression in the main context returns the real object, whose TZ the
  // date functions follow.
  const device = runInThisContext('process') as NodeJS.Process;
  const zoneBefore = device.env.TZ;
  afterEach(() => {
    // Assigning undefined to a variable in `env` would store the text "undefined", so a variable
    // that wasn't set has to be deleted.
    if (zoneBefore === undefined) {
      delete device.env.TZ;
    } else {
      device.env.TZ = zoneBefore;
    }
  });

  it.each(zones)('follow the calendar of Paris for a customer in %s', (zone) => {
    device.env.TZ = zone;
    // Months count from 0, so this is 30 June at 22:00 UTC, which is 1 July at 00:00 in Paris. In
    // Martinique it is still 30 June, so formatting in the device's zone would give the wrong day.
    const midnightInParis = Date.UTC(2024, 5, 30, 22);
    expect(
      sectionsOf([
        booked('a', '2024-07-14'),
        booked('b', midnightInParis),
        booked('c', '2024-07-14'),
        booked('d', '2024-02-29'),
      ]),
    ).toEqual([
      ['14 juillet 2024', ['a', 'c']],
      ['1er juillet 2024', ['b']],
      ['29 février 2024', ['d']],
    ]);
  });

  it('have no title if their operations have no day', () => {
    // Undefined and null are different dates but both get the title '', so "a" and "c" share a
    // section. It comes first because "a" does.
    const records = [booked('a', undefined as never), booked('b', '2024-07-14'), booked('c', null as never)];
    expect(sectionsOf(records)).toEqual([
      ['', ['a', 'c']],
      ['14 juillet 2024', ['b']],
    ]);
  });

  it('have one title for each day, even if the bank adds the time', () => {
    // Indexes 0, 1 and 3 are three different strings for 2 January. They share a section because
    // records are grouped by formatted title, not by raw date.
    const records = ['2027-01-02T20:15:00', '2027-01-02T08:00:00', '2027-01-01T23:59:59', '2027-01-02'];
    expect(sectionsOf(records.map((date, index) => booked(String(index), date)))).toEqual([
      ['2 janvier 2027', ['0', '1', '3']],
      ['1er janvier 2027', ['2']],
    ]);
  });

  it('are missing without operations', () => {
    expect([sectionsOf([]), sectionsOf(undefined)]).toEqual([[], []]);
  });
});

describe('a booked operation', () => {
  it('has the amount null if the bank sends none', () => {
    expect(mapOperationDTOtoOperationModel(booked('a', '2024-01-31', { mnt: undefined })).montant).toBeNull();
  });

  it("groups the purchases of a card's debit by day", () => {
    const purchases = [booked('x', '2024-01-03'), booked('y', '2024-01-02'), booked('z', '2024-01-03')];
    const operation = mapOperationDTOtoOperationModel(
      booked('debit', '2024-01-31', { listeOpeFilles: purchases }),
    );
    expect(operation.agregat).toBe(true);
    expect(operation.operationsFillesByDate.map(({ title, data }) => [title, data.length])).toEqual([
      ['3 janvier 2024', 2],
      ['2 janvier 2024', 1],
    ]);
  });

  // An empty list is truthy, so its length decides and gives false. A null list leaves `agregat`
  // undefined.
  it.each([
    ['an empty list of purchases', { listeOpeFilles: [] }, false],
    ['no list', { listeOpeFilles: null }, undefined],
  ])('is no aggregate with %s', (_, more, agregat) => {
    expect(mapOperationDTOtoOperationModel(booked('a', '2024-01-31', more))).toMatchObject({
      agregat,
      operationsFillesByDate: [],
    });
  });

  it.each([
    [{ listeOpeFilles: null, operationCategorisable: 'OPERATION_MERE' }, true, true],
    [{ listeOpeFilles: [], operationCategorisable: 'OPERATION_SIMPLE' }, true, false],
    [{ operationCategorisable: 'OPERATION_MERE' }, false, false],
  ])('is recognised by its fields: %j', (record, isBooked, isMother) => {
    expect([isOperationCouranteDTO(record), isOperationMereCourante(record)]).toEqual([isBooked, isMother]);
  });
});

describe('a future operation', () => {
  it('has its amount as a number, and always the source GTC', () => {
    expect(mapOperationFutureDTOtoOperationModel(future({ operationType: 'TALLYON' }))).toMatchObject({
      montant: -45.2,
      operationType: 'GTC',
      libelle: 'Carte Visa',
    });
  });

  it('has no amount if the bank sends none', () => {
    // Parsing the empty fallback text gives NaN, whereas a booked operation without an amount has
    // null. Callers must test the two kinds differently.
    expect(mapOperationFutureDTOtoOperationModel(future({ montant: null })).montant).toBeNaN();
  });

  const card = { agregat: true, labelNumeroCompte: 'N°', numeroCompteFormate: '4970 0000 0000 4821' };
  // An empty card number still takes its place in the joined label, hence the two blanks before
  // "débités". An empty day is falsy, so the aggregate label isn't built at all.
  it.each([
    ['names the card and the day of a monthly debit', card, 'VISA N° **** 4821 débités au 31/01/2024'],
    [
      'has no card number if the bank sends none',
      { ...card, numeroCompteFormate: '' },
      'VISA N°  débités au 31/01/2024',
    ],
    ['keeps its own label without a day', { ...card, dateEcheance: '' }, 'Carte Visa'],
  ])('%s', (_, more, libelle) => {
    expect(mapOperationFutureDTOtoOperationModel(future(more)).libelle).toBe(libelle);
  });
});
