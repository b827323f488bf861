import type { Server } from 'node:http';
import { routes as appRoutes } from './app/routes.ts';
import { controlRoutes } from './control/routes.ts';
import { paymentProviderRoutes } from './files/paymentProvider.ts';
import { fileRoutes } from './files/routes.ts';
import { resolvers } from './graphql/resolvers.ts';
import { graphqlRoutes } from './graphql/routes.ts';
import { loadSchema } from './graphql/schema.ts';
import { createHttpServer, type Route } from './http/router.ts';
import { routes as identityRoutes } from './identity/routes.ts';
import { verifyAccessToken } from './identity/tokens.ts';
import { routes as pageRoutes } from './pages/routes.ts';
import { pictureRoutes } from './pictures/routes.ts';
import { routes as serviceRoutes } from './services/routes.ts';
import { sheetRoutes } from './sheets/routes.ts';

/** Where a developer lands who opens the bare address, unless the app is served there. */
const entrance: Route = {
  method: 'GET',
  path: '/',
  handle: () => ({ status: 302, headers: { location: '/control' } }),
};

/** The whole back end behind one port; the database has to be open. */
export const createBackend = (): Server =>
  createHttpServer([
    ...graphqlRoutes({ schema: loadSchema(), resolvers, verifyAccessToken }),
    ...controlRoutes,
    ...pictureRoutes,
    ...fileRoutes,
    ...sheetRoutes,
    ...paymentProviderRoutes,
    ...identityRoutes,
    ...serviceRoutes,
    ...pageRoutes,
    // Takes every address that is left.
    ...appRoutes,
    entrance,
  ]);
