export { loadPendingRating } from './pendingRating';
