/*
 * Answers the requests for adverts: which content belongs in each zone, the content itself, and
 * the pictures. The codes in `ciblage` and the zone names decide which adverts the world finds.
 * Contents and pictures are looked up by name, and an unknown name gives a 404.
 */
import { bankRoutes } from '../bankRoutes';
import { matching, one } from '../requests/forms';
import { inOrder } from '../requests/rules';
import { advertContents } from './contents';
import { drawPicture } from './drawPicture';

const ZONES = [
  'PRI_nouvelle_Appli_Accueil',
  'PRI_Appli_Accueil_Coeur_Page',
  'PRI_Appli_Accueil_Epargner_Coeur_Page',
  'PRI_Appli_Accueil_ComptesCourants',
  'PRI_nouvelle_Appli_Cartes',
  'PRI_nouvelle_Appli_DetailCarte',
  'PRI_nouvelle_Appli_AccueilAssurance',
  'PRI_Appli_Accueil_WidgetEmprunter',
  'PRI_Appli_Accueil_WidgetEpargner',
  'PRI_nouvelle_Appli_AccueilParrainage',
  'PRI_Appli_Autres_Produits',
  'PRI_Appli_Autres_Produits_Tuile',
  'PRI_Appli_Premier_Acces_Coeur_Page',
];

/** Services of the advert server, and the adverts on the bank's site. Their answers have no status block. */
export const advertRoutes = bankRoutes()
  .takes(
    {
      charset: one('UTF-8'),
      segments: one(''),
      ciblage: matching(/^[^:%]*$/, 'the codes alone, joined by "-"'),
      marche: one('pri'),
      znms: one(ZONES.join(':')),
    },
    inOrder,
  )
  .get('/dca/www/liv/dca.php', (c) => {
    const { ciblage = '', znms = '' } = c.req.query();
    // "A:B" gives the zones A and B. Splitting an empty text gives one empty name, which the
    // filter drops, so a request without zones gets an empty object.
    const zones = znms.split(':').filter(Boolean);
    return c.json(
      Object.fromEntries(zones.map((zone) => [zone, { contentid: c.var.world.adverts.find(ciblage, zone) }])),
    );
  })
  .forPages()
  .get('/dca/images/:file{.+\\.png}', (c) => {
    const picture = drawPicture(c.req.param('file').replace('.png', ''));
    return picture ? c.body(new Uint8Array(picture), 200, { 'Content-Type': 'image/png' }) : c.notFound();
  })
  .takes()
  .get('/dca/:id', (c) => {
    // A content is a function of the request's origin, so it is built for the host and port at
    // which the sandbox was called.
    const content = advertContents[c.req.param('id')];
    return content ? c.json(content(new URL(c.req.url).origin)) : c.notFound();
  });
