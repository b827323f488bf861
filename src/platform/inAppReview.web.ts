/** There is no store to ask for a rating here, but the customer can tell us all the same. */
export const canReviewInApp = async (): Promise<boolean> => true;
export const reviewInApp = async (): Promise<void> => undefined;
