/** Phones lead their screen readers themselves. */
export function leadFocusTo(_place: unknown) {}

/** Phones keep the place in a list themselves. */
export function leadFocusToNextRow(_row?: unknown) {}
