import { useScreenTracking } from '@/session/tracking';
import { useParamsGuard } from '@/session/useParamsGuard';
import { useSelector } from '@/store/hooks';
import { PromotionAppointmentData } from './PromotionAppointmentData';
import { type PackageSource, usePromotionAppointmentDataAction } from './usePromotionAppointmentDataAction';

export default function PromotionAppointmentDataScreen() {
  useScreenTracking('Datos para la cita - Promociones');
  const source = useSelector(({ scheduling: { source } }) => (source?.kind === 'package' ? source : null));
  useParamsGuard(!!source);
  return source && <Form source={source} />;
}

const Form = ({ source }: { source: PackageSource }) => (
  <PromotionAppointmentData {...usePromotionAppointmentDataAction(source)} />
);
