import { bankRoutes } from './bankRoutes';

/** Settings that the web version reads at its start; a missing key means the application's default. */
export const remoteConfigRoutes = bankRoutes().get('/remote-config.json', (c) =>
  c.json(c.var.world.remoteConfig),
);
