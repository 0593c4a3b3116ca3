import { type RouteProp, useRoute } from '@react-navigation/native';
import { isWebAddress } from '@/core/checks';
import type { Routes } from '@/session/routes';
import { EmptyState } from '@/ui/frames/EmptyState';
import { OutsidePage } from '@/ui/frames/OutsidePage';
import { Page } from '@/ui/frames/Page';

export default function AppointmentRatingScreen() {
  const { url } = useRoute<RouteProp<Routes, 'AppointmentRating'>>().params;
  if (isWebAddress(url)) return <OutsidePage address={url} title="Encuesta de tu cita" />;
  return (
    <Page>
      <EmptyState drawing="Nofound" title="Esta cita no tiene una encuesta disponible." />
    </Page>
  );
}
