/** In milliseconds. Sooner nobody has seen what has come and decided to press it. */
export const UNTIL_SEEN = 300;
