export const OperationType = { Add: 0, Subtract: 1 } as const;
export type OperationType = (typeof OperationType)[keyof typeof OperationType];

/** The next count of a stepper; nothing when the count stands at its limit. */
export function updateCount(
  count: number,
  operation: OperationType,
  minimum?: number,
  maximum?: number,
): number | undefined {
  if (operation === OperationType.Subtract) {
    return minimum === undefined || count > minimum ? count - 1 : undefined;
  }
  return maximum === undefined || count < maximum ? count + 1 : undefined;
}
