import { Routes, type RouteName } from './routes';

/**
 * Routes whose features are not built yet: they open the shared placeholder. A feature takes its routes out of here,
 * and the list ends empty.
 */
export const pendingRoutes = [
  // Signed-out home
  Routes.HelpUrgency,
] as const satisfies readonly RouteName[];

export type PendingRoute = (typeof pendingRoutes)[number];
