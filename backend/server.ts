import type { Server } from 'node:http';
import { controlRoutes } from './control/routes.ts';
import { resolvers } from './graphql/resolvers.ts';
import { graphqlRoutes } from './graphql/routes.ts';
import { loadSchema } from './graphql/schema.ts';
import { loadAreaRoutes } from './http/areas.ts';
import { createHttpServer } from './http/router.ts';
import { verifyAccessToken } from './identity/tokens.ts';
import { pictureRoutes } from './pictures/routes.ts';

/** The whole back end behind one port; the database has to be open. */
export async function createBackend(): Promise<Server> {
  return createHttpServer([
    ...graphqlRoutes({ schema: loadSchema(), resolvers, verifyAccessToken }),
    ...controlRoutes,
    ...pictureRoutes,
    ...(await loadAreaRoutes()),
  ]);
}
