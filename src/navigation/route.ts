import type * as routes from './routes';

type NoRoute = 'LOGGED_IN_STACK_ID' | 'PAYMENTS_LINK_ACCOUNT_OWNER_PATH';

/** The name of a screen or a navigator. */
export type Route = (typeof routes)[Exclude<keyof typeof routes, NoRoute>];
