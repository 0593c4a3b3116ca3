import { useEffect } from 'react';
import { POLITICA_DATOS_URL } from '@/core/settings';
import { TrackEventUxCamWithUser } from '@/session/tracking';
import { OutsidePage } from '@/ui/frames/OutsidePage';

export default function DataPolicyScreen() {
  useEffect(() => {
    TrackEventUxCamWithUser('Políticas de proteccion de datos');
  }, []);
  return <OutsidePage address={POLITICA_DATOS_URL} title="Política de protección de datos personales" />;
}
