/** A text that just reaches the limit gets the ellipsis too. */
export const ellipsize = (text: string, limit = 100) =>
  text.length < limit ? text : `${text.slice(0, limit)}…`;
