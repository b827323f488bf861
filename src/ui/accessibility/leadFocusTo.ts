/** Phones lead their screen readers themselves. */
export function leadFocusTo(_place: unknown) {}
