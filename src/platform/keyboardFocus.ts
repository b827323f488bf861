/** Phones do this themselves. */
export function keepFocusInSight() {}
