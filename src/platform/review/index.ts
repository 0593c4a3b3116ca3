import { isAvailableAsync, requestReview } from 'expo-store-review';

/** The store's own dialog for rating the app. */
export type Review = { isAvailable(): Promise<boolean>; request(): Promise<void> };

export const review: Review = { isAvailable: isAvailableAsync, request: requestReview };
