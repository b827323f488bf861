import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Whether the store can ask for a rating inside the app. */
export const canReviewInApp = (): Promise<boolean> => isAvailableAsync();

/** The store decides whether it really asks, and never tells. */
export const reviewInApp = (): Promise<void> => requestReview();
