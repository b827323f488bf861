const MAX_LENGTH = 20;

/** A tile has room for the beginning. */
export const shortenComment = (comment: string): string =>
  comment.length < MAX_LENGTH ? comment : `${comment.slice(0, MAX_LENGTH)}…`;
