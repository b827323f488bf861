/** Stands in the first error of an answer when a list or a collection can't take another thing. */
export const LIMIT_REACHED_ERROR_STATUS_CODE = 422;
