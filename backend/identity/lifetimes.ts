import { controlState } from '../control/state.ts';

const REFRESH_TOKEN_SECONDS = 14 * 24 * 60 * 60;

/** How long things count, in seconds; tests shorten them. */
export const lifetimes = () => ({
  accessToken: controlState().tokenLifetime ?? 60 * 60,
  refreshToken: REFRESH_TOKEN_SECONDS,
  secondFactor: controlState().stepUpLifetime ?? 15 * 60,
});
