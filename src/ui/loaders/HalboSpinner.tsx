import { Veil } from './Veil';

/** Darkens the screen while a request runs. */
export const HalboSpinner = ({ visible }: { visible?: boolean }) =>
  visible ? <Veil tint="rgba(0, 0, 0, 0.35)" size={50} /> : null;
