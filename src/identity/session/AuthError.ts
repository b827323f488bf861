/** Why a token couldn't be refreshed; the message of the error that is thrown. */
export const AuthError = {
  REFRESH_ERROR_NO_INTERNET: 'auth_refresh_error_no_internet',
  REFRESH_ERROR_UNABLE_TO_GET_POLICY: 'auth_refresh_unable_to_get_policy',
  REFRESH_ERROR_UNABLE_TO_REFRESH: 'auth_refresh_error_unable_to_refresh',
  REFRESH_ERROR_INVALID_GRANT: 'auth_refresh_error_invalid_grant',
  REFRESH_ERROR_NO_POLICY: 'auth_refresh_error_no_policy',
  REFRESH_ERROR_NO_REFRESH_TOKEN: 'auth_refresh_error_no_refresh_token',
  REFRESH_ERROR_STEP_UP_AMR_EXPIRED: 'refresh_error_step_up_amr_expired',
} as const;

export type AuthError = (typeof AuthError)[keyof typeof AuthError];

const TEMPORARY: readonly string[] = [
  AuthError.REFRESH_ERROR_NO_INTERNET,
  AuthError.REFRESH_ERROR_UNABLE_TO_GET_POLICY,
  AuthError.REFRESH_ERROR_UNABLE_TO_REFRESH,
];

/** The session may still be good: it stays as it is. */
export const isTemporaryFailure = (error: unknown): boolean =>
  !(error instanceof Error) || TEMPORARY.includes(error.message);
