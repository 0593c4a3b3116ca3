import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Constant } from '@/core/settings';
import { capitalizeFirstWord } from '@/core/texts';
import type { Familiar } from '@/features/family/data/records';
import { permissions } from '@/platform/permissions';
import { currentPosition } from '@/platform/position';
import { biometricLock } from '@/session/biometricLock';
import { useScreenTracking } from '@/session/tracking';
import { selectExternalOrder } from '@/store/externalOrders/selectors';
import { useSelector } from '@/store/hooks';
import { showDangerMsg } from '@/ui/dialogs/flash';
import { useChecks } from '@/ui/inputs/checks';
import { defaultPoint } from '@/ui/maps/regions';
import { permissionsDenied } from '../../attachments';
import type { ExternalOrderFields } from '../../data/records';
import { registrationProblems } from '../../formRules';
import { patientName } from '../../patient';
import { useAttachments } from './useAttachments';
import { useRegistration } from './useRegistration';

export type RegisterExternalOrderProps = ReturnType<typeof useRegisterExternalOrderAction>;

/** The form works whatever is refused: it then sends the default point, and the camera asks for itself. */
function usePermissionStep() {
  const navigation = useNavigation();
  const [explaining, setExplaining] = useState(false);
  const [position, setPosition] = useState(defaultPoint);

  const getGeoLocationUser = async () => {
    const found = await currentPosition();
    if (found) setPosition(found);
    else if (navigation.isFocused()) showDangerMsg(Constant.messageUbicationError);
  };
  const getPermissionWrite = useEffectEvent(async () => {
    if ((await permissions.has('location')) && (await permissions.has('camera'))) getGeoLocationUser();
    else setExplaining(true);
  });
  useEffect(() => {
    getPermissionWrite();
  }, []);

  const allowPermissions = async () => {
    setExplaining(false);
    await permissions.request('camera');
    await biometricLock.whenUncovered();
    if ((await permissions.request('location')) === 'granted') getGeoLocationUser();
    else showDangerMsg(permissionsDenied);
  };
  return { position, explaining, allowPermissions };
}

export function useRegisterExternalOrderAction(patient: Familiar) {
  useScreenTracking('Registrar orden externa');
  const navigation = useNavigation();
  const { isDomicio, convention, reference, codigoCiudad, latitud, longitud } = useSelector(selectExternalOrder);
  const { task, register } = useRegistration(patient);
  const attachments = useAttachments(task);
  const { position, ...permissionStep } = usePermissionStep();
  const [mail, setMail] = useState(patient.correo ?? '');
  const [phone, setPhone] = useState(patient.telefono ?? '');
  const [problems, setProblems] = useState<string[]>([]);
  const [registered, setRegistered] = useState(false);
  const name = patientName(patient);
  const agreement = convention && capitalizeFirstWord(convention.nombreConvenioUsuarioFinal);

  const found = registrationProblems({ files: attachments.files.length, mail, phone, agreement });
  const { pass, invalid } = useChecks(found, setProblems);
  const saveExternalOrden = () => {
    if (!pass()) return;
    const home = isDomicio ? { reference, codigoCiudad, latitud, longitud } : null;
    const fields: ExternalOrderFields = {
      tipoIdentificacionPaciente: patient.tipoIdentificacion,
      identificacionPaciente: patient.numeroIdentificacion,
      nombrePaciente: name,
      direccion: patient.direccion ?? '',
      mail,
      telefono: phone,
      referencia: home?.reference ?? '',
      codigoCiudad: home?.codigoCiudad ?? '1',
      latitud: home?.latitud ?? position.latitude,
      longitud: home?.longitud ?? position.longitude,
      esDomicilio: isDomicio,
      codigoConvenio: convention?.codigoConvenio || 0,
      codigoEmpresaConvenio: convention?.codigoEmpresa || 0,
      origenInvocacion: 'APP_EXTERNA',
    };
    task.run(async () => {
      await register(fields, attachments.files);
      setRegistered(true);
    });
  };

  return {
    ...permissionStep,
    patient,
    name,
    agreement,
    atHome: isDomicio,
    attachments,
    mail: { value: mail, onChange: isDomicio ? undefined : setMail },
    phone: { value: phone, onChange: isDomicio ? undefined : setPhone },
    invalid,
    problems,
    closeProblems: () => setProblems([]),
    task,
    saveExternalOrden,
    registered,
    backToList: () => {
      setRegistered(false);
      navigation.navigate('MyExternalOrders');
    },
  };
}
