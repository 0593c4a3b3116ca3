import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Constant } from '@/core/settings';
import { permissions } from '@/platform/permissions';
import { useParamsGuard } from '@/session/useParamsGuard';
import { useSelector } from '@/store/hooks';
import { MedicalRecipeAppointment } from '@/store/prescriptions/list';
import { showDangerMsg } from '@/ui/dialogs/flash';
import { HalboPermision } from '@/ui/dialogs/HalboPermision';
import { EmptyState } from '@/ui/frames/EmptyState';
import { PrescriptionDetail } from '../../parts/PrescriptionDetail';
import { reminderOf } from '../../reminder';

const needs = [
  { title: 'Acceso a tu calendario', subtitle: 'Para recordarte cuando debes tomar tus medicamentos.' },
  { title: 'Acceso a tu red WiFi', subtitle: 'Para el funcionamiento de la aplicación y descarga de archivos.' },
];

/** A prescription opened from the list of those bought. */
export default function DescripcionMedicalRecipeScreen() {
  const line = useSelector(MedicalRecipeAppointment.selectTreatmentSelected);
  const { secuenciaReceta = null, secuenciaAtencion = null } = line ?? {};
  if (!useParamsGuard(!!secuenciaReceta && !!secuenciaAtencion)) return null;
  return (
    <PrescriptionDetail
      secuenciaReceta={secuenciaReceta}
      secuenciaAtencion={secuenciaAtencion}
      empty={
        <EmptyState
          drawing="Nofound"
          title="Lo sentimos en este momento no existen recetas disponibles"
          text={`Trabajamos continuamente para ayudarte con nuestros servicios. Llámanos al ${Constant.contactCentre}.`}
        />
      }
      reminderOf={(medicine) => reminderOf(medicine, 'Untitled')}
    >
      <CalendarPermission />
    </PrescriptionDetail>
  );
}

/** Explains and asks for the calendar's permission, unless it is held. A refusal leaves the screen. */
function CalendarPermission() {
  const navigation = useNavigation();
  const [visible, setVisible] = useState(false);
  useEffect(() => {
    permissions.has('calendar').then((held) => setVisible(!held));
  }, []);

  const ask = async () => {
    setVisible(false);
    if ((await permissions.request('calendar')) === 'granted' || !navigation.isFocused()) return;
    showDangerMsg(
      'Permisos denegados, debe otorgar permiso de almacenamiento, lectura y escritura de calendario para el buen el funcionamiento de la app',
    );
    navigation.goBack();
  };

  return <HalboPermision isVisible={visible} title="Halbo necesita:" permissions={needs} onConfirm={ask} />;
}
