import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { dataOf, isUnanswered, RequestError } from '@/core/answer';
import { Constant } from '@/core/settings';
import { capitalizeFirstWord } from '@/core/texts';
import type { Familiar } from '@/features/family/data/records';
import { permissions } from '@/platform/permissions';
import { currentPosition } from '@/platform/position';
import { formPart } from '@/platform/upload';
import { useScreenTracking } from '@/session/tracking';
import { useQuery } from '@/session/useQuery';
import { useTask } from '@/session/useTask';
import { selectUserId } from '@/store/account/selectors';
import { selectExternalOrder } from '@/store/externalOrders/selectors';
import { useSelector } from '@/store/hooks';
import { showDangerMsg } from '@/ui/dialogs/flash';
import { useChecks } from '@/ui/inputs/checks';
import { defaultPoint } from '@/ui/maps/regions';
import { cleanFileName, permissionsDenied } from '../../attachments';
import { getExternalOrdenNew, registerExternalOrdenNew } from '../../data/calls';
import type { ExternalOrderFields } from '../../data/records';
import { registrationProblems } from '../../formRules';
import { patientName } from '../../patient';
import { type OrderAttachment, useAttachments } from './useAttachments';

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
    if ((await permissions.request('location')) === 'granted') getGeoLocationUser();
    else showDangerMsg(permissionsDenied);
  };
  return { position, explaining, allowPermissions };
}

const partOf = (file: OrderAttachment) =>
  formPart({ ...file, name: cleanFileName(file.name) }).catch(() => {
    throw new RequestError(`No pudimos leer el archivo ${file.name}. Quítalo y vuelve a añadirlo.`);
  });

/** Sends an order once: after a try without an answer, the patient's list tells whether it has arrived. */
function useRegistration({ tipoIdentificacion, numeroIdentificacion }: Familiar) {
  const codigoUsuario = useSelector(selectUserId);
  const orderCodes = async () => {
    const orders = dataOf(await getExternalOrdenNew({ codigoUsuario, tipoIdentificacion, numeroIdentificacion }));
    return (orders ?? []).map(({ codigoSolicitud }) => codigoSolicitud);
  };
  const known = useQuery([numeroIdentificacion], orderCodes).data;
  const unanswered = useRef(false);

  return async (fields: ExternalOrderFields, files: OrderAttachment[]) => {
    if (unanswered.current && known && (await orderCodes()).some((code) => !known.includes(code))) return;
    const parts = await Promise.all(files.map(partOf));
    const answer = await registerExternalOrdenNew(fields, parts).catch((error) => {
      if (isUnanswered(error)) unanswered.current = true;
      throw error;
    });
    dataOf(answer);
  };
}

export function useRegisterExternalOrderAction(patient: Familiar) {
  useScreenTracking('Registrar orden externa');
  const navigation = useNavigation();
  const { isDomicio, convention, reference, codigoCiudad, latitud, longitud } = useSelector(selectExternalOrder);
  const task = useTask();
  const attachments = useAttachments(task);
  const register = useRegistration(patient);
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
