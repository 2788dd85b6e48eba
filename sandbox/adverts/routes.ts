import { bankRoutes } from '../bankRoutes';
import { advertContents } from './contents';
import { drawPicture } from './drawPicture';

/** Services of the advert server, and the adverts on the bank's site. Their answers have no status block. */
export const advertRoutes = bankRoutes()
  .get('/dca/www/liv/dca.php', (c) => {
    const { ciblage = '', znms = '' } = c.req.query();
    const zones = znms.split(':').filter(Boolean);
    return c.json(
      Object.fromEntries(zones.map((zone) => [zone, { contentid: c.var.world.adverts.find(ciblage, zone) }])),
    );
  })
  .get('/dca/images/:file{.+\\.png}', (c) => {
    const picture = drawPicture(c.req.param('file').replace('.png', ''));
    return picture ? c.body(new Uint8Array(picture), 200, { 'Content-Type': 'image/png' }) : c.notFound();
  })
  .get('/dca/:id', (c) => {
    const content = advertContents[c.req.param('id')];
    return content ? c.json(content(new URL(c.req.url).origin)) : c.notFound();
  });
