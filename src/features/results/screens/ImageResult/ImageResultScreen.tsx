import { type RouteProp, useRoute } from '@react-navigation/native';
import type { Routes } from '@/session/routes';
import { EmptyState } from '@/ui/frames/EmptyState';
import { OutsidePage } from '@/ui/frames/OutsidePage';

export default function ImageResultScreen() {
  const { url = '' } = useRoute<RouteProp<Routes, 'ImageResult'>>().params ?? {};
  // Any other kind of address could run in the app's own page, or show a file of the phone.
  if (!/^https?:\/\//i.test(url)) return <EmptyState drawing="NoResultExam" title="No tiene imagen disponible" />;
  return <OutsidePage address={url} title="Imagen del resultado" />;
}
