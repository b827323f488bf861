/**
 * What can only be seen with types: a promise that nobody waits for, whose failure nobody hears of. And, by the overrides
 * in .oxlintrc.json, a text for customers that says "[object Object]".
 */
export const WITH_TYPES = [
  '--quiet',
  '--type-aware',
  '--allow=all',
  '--deny=typescript/no-floating-promises',
];
