import { type RouteProp, useRoute } from '@react-navigation/native';
import { isWebAddress } from '@/core/checks';
import type { Routes } from '@/session/routes';
import { EmptyState } from '@/ui/frames/EmptyState';
import { OutsidePage } from '@/ui/frames/OutsidePage';

export default function ImageResultScreen() {
  const { url = '' } = useRoute<RouteProp<Routes, 'ImageResult'>>().params ?? {};
  if (!isWebAddress(url)) return <EmptyState drawing="NoResultExam" title="No tiene imagen disponible" />;
  return <OutsidePage address={url} title="Imagen del resultado" />;
}
