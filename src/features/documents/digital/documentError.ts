import { APIError } from '@/app/cache/APIError';
import { isBadRequestClientError } from '@/app/server/clientError';

/** The server answers some customers without documents with 400. */
export const documentError = new APIError({
  withUserFeedback: true,
  shouldIgnoreError: isBadRequestClientError,
});
