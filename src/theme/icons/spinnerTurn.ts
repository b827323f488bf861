/** How long a loading symbol takes for one turn. */
export const SPINNER_TURN_MS = 1500;
