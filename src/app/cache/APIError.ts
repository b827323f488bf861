type Options = {
  /** Translated already; without it the customer reads the general text. */
  message?: string;
  tracking?: { topic: string };
  withUserFeedback?: boolean;
  shouldIgnoreError?: (failure: unknown) => boolean;
};

/** What shall happen when a query fails. It stands in the query's `meta` under `error`. */
export class APIError {
  readonly message?: string;
  readonly tracking?: { topic: string };
  readonly withUserFeedback: boolean;
  readonly shouldIgnoreError: (failure: unknown) => boolean;

  constructor({
    message,
    tracking,
    withUserFeedback = false,
    shouldIgnoreError = () => false,
  }: Options = {}) {
    this.message = message;
    this.tracking = tracking;
    this.withUserFeedback = withUserFeedback;
    this.shouldIgnoreError = shouldIgnoreError;
  }
}
