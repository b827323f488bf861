import type { Route } from '../http/router.ts';
import { antiBotRoutes } from './antiBot.ts';
import { feedbackRoutes } from './feedbackForms.ts';
import { pushRoutes } from './push.ts';
import { remoteConfigurationRoutes } from './remoteConfiguration.ts';
import { sinkRoutes } from './sinks.ts';

/** Stand-ins for the outside services that the app relies on. */
export const routes: Route[] = [
  ...remoteConfigurationRoutes,
  ...antiBotRoutes,
  ...pushRoutes,
  ...sinkRoutes,
  ...feedbackRoutes,
];
