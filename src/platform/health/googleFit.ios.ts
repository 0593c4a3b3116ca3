import type { GoogleFit } from './types';

const nothing = async () => [];

/** An iPhone has no Google Fit data. */
export const googleFit: GoogleFit = {
  isAvailable: async () => false,
  storeLink: async () => null,
  authorize: async () => false,
  isAuthorized: async () => false,
  heights: nothing,
  weights: nothing,
  sleep: nothing,
  dailyDistance: nothing,
  dailyCalories: nothing,
  dailySteps: nothing,
};
