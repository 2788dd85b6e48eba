import { bankRoutes } from '../bankRoutes';

const FOLDER = '/pri/static/statiques_partenaires/themes/defaut/studio_webviews/appli_r3_mobile/json';

const everyDay = (...periods: [from: string, to: string][]) =>
  Object.fromEntries([1, 2, 3, 4, 5, 6, 7].map((day) => [day, periods]));

const MAIN_LINE = {
  titre: 'Service clients',
  texte: 'Un conseiller vous répond tous les jours de 8h à 20h.',
  url: 'tel://0900000000',
  horaires: everyDay(['08:00', '20:00']),
  joursfermes: ['2026-12-25'],
  libelleouvert: 'Ouvert',
  libelleferme: 'Fermé',
};

const OTHERS = [
  {
    titre: 'Bourse par téléphone',
    texte: 'Pour passer vos ordres et suivre vos titres.',
    url: 'tel://0900000001',
    horaires: everyDay(),
    joursfermes: [],
    libelleouvert: 'Ouvert',
    libelleferme: 'Fermé',
  },
  {
    titre: 'Opposition carte',
    texte: 'En cas de perte ou de vol, 24h/24 et 7j/7.',
    url: 'tel://0900000002',
  },
  { titre: 'Réclamations', url: '/sbm-mob/mob/sbm-reclamation.html' },
];

/**
 * Contents of the files. Opening hours are given by day of the week, with Monday as 1, in the time of Paris.
 */
const files = {
  'APPV3_Nouscontacter_Horaires.json': [MAIN_LINE, ...OTHERS],
  'APPV3_Nouscontacter_Horaires_pad.json': [
    { ...MAIN_LINE, titre: 'Votre ligne dédiée', url: 'tel://0900000003' },
    ...OTHERS,
  ],
};

/** Public files of the bank, without the usual envelope (`envelope.ts`). */
export const contactRoutes = bankRoutes();
Object.entries(files).forEach(([name, blocs]) =>
  contactRoutes.takes().get(`${FOLDER}/${name}`, (c) => c.json({ blocs })),
);
