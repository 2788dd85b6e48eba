import { bankRoutes } from './bankRoutes';

/**
 * Address of the settings that the web version reads at its start. If a key is missing, the
 * application uses its default.
 */
export const remoteConfigRoutes = bankRoutes()
  .takesDirectly()
  .get('/remote-config.json', (c) => c.json(c.var.world.remoteConfig));
