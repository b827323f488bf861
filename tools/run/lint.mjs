/** The one rule that needs types: each failure of such a promise is a failure that nobody hears of. */
export const FLOATING_PROMISES = [
  '--quiet',
  '--type-aware',
  '--allow=all',
  '--deny=typescript/no-floating-promises',
];
