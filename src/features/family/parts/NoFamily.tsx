import { Constant } from '@/core/settings';
import { EmptyState } from '@/ui/frames/EmptyState';

/** In place of the patients, when the servers name none. */
export const NoFamily = ({ title }: { title: string }) => (
  <EmptyState
    drawing="Nofound"
    title={title}
    text={`Trabajamos continuamente para ayudarte con nuestros servicios. Llámanos al ${Constant.contactCentre}.`}
  />
);
