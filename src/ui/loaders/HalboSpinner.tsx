import { LoadingOverlay } from './LoadingOverlay';

/** Darkens the screen while a request runs. */
export const HalboSpinner = ({ visible }: { visible?: boolean }) =>
  visible ? <LoadingOverlay tint="rgba(0, 0, 0, 0.35)" size={50} /> : null;
