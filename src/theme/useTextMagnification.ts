/** By how much a text has to be enlarged here: not at all, since the system does it. */
export const useTextMagnification = () => 1;
