/** Why a pump doesn't start, as the server calls it. */
export const StartFuellingTransactionError = {
  IN_USE: '/problem/bad-request/fueling-in-use',
  TECH_PROBLEM: '/problem/bad-request/fueling-tech-problem',
  UNKNOWN: 'unknown',
} as const;

export type StartFuellingTransactionError =
  (typeof StartFuellingTransactionError)[keyof typeof StartFuellingTransactionError];

export const fromBFFErrorToStartFuellingTransactionError = (
  type: string | undefined,
): StartFuellingTransactionError =>
  Object.values(StartFuellingTransactionError).find((known) => known === type) ??
  StartFuellingTransactionError.UNKNOWN;
