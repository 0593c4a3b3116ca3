export { usePushRouting } from './pushRouting';
export { useUnread } from './useUnread';
