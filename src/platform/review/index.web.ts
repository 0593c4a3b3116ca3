import { fakePhone } from '../fakePhone';
import type { Review } from './';

export const review: Review = {
  isAvailable: async () => !!fakePhone().review,
  request: async () => fakePhone().review?.(),
};
