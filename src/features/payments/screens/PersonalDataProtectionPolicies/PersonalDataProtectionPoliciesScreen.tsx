import { type RouteProp, useRoute } from '@react-navigation/native';
import { isWebAddress } from '@/core/checks';
import type { Routes } from '@/session/routes';
import { useParamsGuard } from '@/session/useParamsGuard';
import { AcceptancePage } from '../../parts/AcceptancePage';

export default function PersonalDataProtectionPoliciesScreen() {
  const uri = useRoute<RouteProp<Routes, 'PersonalDataProtectionPolicies'>>().params?.uri;
  const stays = useParamsGuard(isWebAddress(uri));
  return stays && <AcceptancePage address={uri} title="Política de Protección de Datos Personales" />;
}
