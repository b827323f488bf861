import type { B2CPolicy } from '../provider/policies';

/** Everything that is kept of a sign-in, in the encrypted storage and nowhere else. */
export type AuthState = {
  /** The policy that issued the current tokens. */
  policy: B2CPolicy | null;
  /** The session that a step-up has replaced, to fall back to. */
  previousPolicy: B2CPolicy | null;
  previousAccessToken: string | null;
  previousRefreshToken: string | null;
  /** True while nobody is signed in, and for whoever tries the app without an account. */
  unregistered: boolean;
  /** The customer's identity: the subject of the tokens. */
  platformID: string | null;
  accessToken: string | null;
  accessTokenExpirationDate: string | null;
  refreshToken: string | null;
  /** "mfa" after a second factor. */
  stepUpAmr: string | null;
  stepUpAmrExpirationDate: string | null;
  /** The account has a second factor set up. */
  isMfaTokenEnabled: boolean;
  /** The server client doesn't carry the new token yet. */
  accessTokenChangeInProgress: boolean;
  mandatoryPersonalDataPresent: boolean;
  preferredPhoneNumberPresent: boolean;
  addressPresent: boolean;
  registerViaTryTheApp: boolean;
};

export const NO_MANDATORY_DATA = {
  mandatoryPersonalDataPresent: false,
  preferredPhoneNumberPresent: false,
  addressPresent: false,
};

export const NO_PREVIOUS_SESSION = {
  previousPolicy: null,
  previousAccessToken: null,
  previousRefreshToken: null,
};

export const INITIAL_AUTH_STATE: AuthState = {
  policy: null,
  ...NO_PREVIOUS_SESSION,
  unregistered: true,
  platformID: null,
  accessToken: null,
  accessTokenExpirationDate: null,
  refreshToken: null,
  stepUpAmr: null,
  stepUpAmrExpirationDate: null,
  isMfaTokenEnabled: false,
  accessTokenChangeInProgress: false,
  ...NO_MANDATORY_DATA,
  registerViaTryTheApp: false,
};

/** Whoever tried the app is the same person when they try it again; a customer's identity is forgotten. */
export const deleteAuthInfo = ({ unregistered, platformID }: AuthState): AuthState => ({
  ...INITIAL_AUTH_STATE,
  platformID: unregistered ? platformID : null,
});
