/**
 * Holds the content of each advert under the identifier that `Adverts.find` can return, such as
 * `tuile`. An entry is a function of the site's address, so that adverts with absolute addresses
 * can build them; the others ignore the argument. Entries combine shared pieces with their own
 * fields, and they differ in format, in which texts and images they have and in how they name
 * their target.
 */
const TRACKING = {
  codeCampagne: 'CAMPAGNE-TEST',
  codeCible: 'A1',
  variant: '1',
  zone: 'test',
  creation: 'c1',
  category: 'epargne',
};

/**
 * Returns a string, not an object, so `trackData` is JSON inside the advert. Pass the same format
 * as in the advert's own `format` field, since nothing else keeps the two equal.
 */
const tracking = (format: string) => JSON.stringify({ ...TRACKING, format });

/**
 * Spread into several adverts. Fields written after the spread win, which is how
 * `tuile-sans-image` gets its own `imageUrl`.
 */
const savings = {
  titleText: 'Livret Avenir',
  descriptionText: 'Un taux bonifié pendant six mois pour vos nouveaux projets.',
  imageUrl: '/dca/images/epargne.png',
};

/**
 * Returns all three targets of an advert: a page of the site, a place in the application, and a page for the
 * browser.
 */
const everyTarget = (site: string) => ({
  link: '/epargner-placer-son-argent',
  redirectPayload: JSON.stringify({ DEB_idview: 'FDB' }),
  linkNavigator: `${site}/securite`,
});

/** Adverts on the bank's site, by identifier. */
export const advertContents: { readonly [id: string]: (site: string) => object } = {
  tuile: () => ({
    format: '1',
    ...savings,
    labelText: 'Nouveau',
    titleFontColor: '#010035',
    descriptionFontColor: '#4a4a68',
    labelFontColor: '#ffffff',
    labelBackgroundColor: '#0b6e4f',
    link: '/epargner-placer-son-argent',
    trackData: tracking('1'),
  }),
  // Its payload is an object, whereas `everyTarget` sends a JSON string, so code that reads
  // adverts meets both forms.
  image: () => ({
    format: '2',
    imageUrl: 'dca/images/parrainage.png',
    redirectPayload: { DEB_idview: 'RDV' },
    trackData: tracking('2'),
  }),
  'image-liee': () => ({
    format: '2',
    imageUrl: '/dca/images/parrainage.png',
    link: '/services-en-ligne',
    trackData: tracking('2'),
  }),
  // Takes only the title from `savings`, because spreading all of it would add an image.
  bandeau: () => ({
    format: '3',
    titleText: savings.titleText,
    descriptionText: 'Un taux bonifié pendant six mois.',
    labelText: 'Découvrir',
    link: '/epargner-placer-son-argent',
    trackData: tracking('3'),
  }),
  'bandeau-sans-image': () => ({
    format: '3',
    titleText: 'Parrainez\nun proche',
    descriptionText: 'Une prime pour vous, une autre pour lui.',
    labelText: 'Parrainer',
    redirectPayload: { DEB_idview: 'RDV' },
    trackData: tracking('3'),
  }),
  // Has a title and an image but neither description nor label.
  vignette: () => ({
    format: '4',
    titleText: 'Parrainez',
    titleFontColor: '#ffffff',
    imageUrl: '/dca/images/parrainage.png',
    link: '/services-en-ligne',
    trackData: tracking('4'),
  }),
  // The image has an absolute address built from `site`, while the other adverts give a path.
  ruban: (site) => ({
    format: '5',
    imageUrl: `${site}/dca/images/ruban.png`,
    link: '/services-en-ligne',
    trackData: tracking('5'),
  }),
  'tuile-trois-cibles': (site) => ({
    format: '1',
    ...savings,
    ...everyTarget(site),
    trackData: tracking('1'),
  }),
  'bandeau-trois-cibles': (site) => ({
    format: '3',
    ...savings,
    labelText: 'Découvrir',
    ...everyTarget(site),
    trackData: tracking('3'),
  }),
  'tuile-sans-image': () => ({
    format: '1',
    ...savings,
    imageUrl: '/dca/images/disparue.png',
    trackData: tracking('1'),
  }),
};
