/** Phones do this themselves. */
export function readArrivalsAloud() {}
