import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { errorMessage } from '@/core/answer';
import { addCalendarEvent } from '@/platform/calendar';
import { calendarRefused } from '@/platform/calendar/refused';
import { links } from '@/platform/links';
import { mapLink } from '@/platform/links/mapLink';
import { permissions } from '@/platform/permissions';
import { share } from '@/platform/share';
import { useQuery } from '@/session/useQuery';
import { useTask } from '@/session/useTask';
import { reduxState } from '@/store/access';
import { selectVersionControl } from '@/store/account/selectors';
import { showDangerMsg, showSuccessMsg } from '@/ui/dialogs/flash';
import { getReservationDetail, getReservationPicture } from '../../data/reservation';
import { calendarEventOf, shareMessageOf } from './reminder';

export function useSuccessNewAction(reservationCode: number) {
  const navigation = useNavigation();
  const task = useTask();
  const [addToCalendar, setAddToCalendar] = useState(true);
  const [askingPermission, setAskingPermission] = useState(false);
  const getDataCite = () =>
    getReservationDetail(reservationCode, selectVersionControl(reduxState.getState()).codigoRastreo);
  const query = useQuery([reservationCode], getDataCite);
  const detail = query.data;
  const leave = () => navigation.navigate('RiVuzur');

  useEffect(() => {
    permissions.has('calendar').then((held) => setAskingPermission(!held));
  }, []);

  const fail = (message: string) => {
    showDangerMsg(message);
    if (message === calendarRefused) leave();
  };

  const allowPermissions = async () => {
    setAskingPermission(false);
    if ((await permissions.request('calendar')) !== 'granted') fail(calendarRefused);
  };

  const saveCiteCalendar = () => {
    if (!addToCalendar || !detail?.datosReserva) return leave();
    task.run(
      async () => {
        if (await addCalendarEvent(calendarEventOf(detail))) showSuccessMsg('Se ha guardado el recordatorio');
        leave();
      },
      { onError: fail },
    );
  };

  const getImagenCite = () =>
    task.run(async () => {
      const picture = await getReservationPicture(reservationCode);
      share({ title: 'Halbo', subject: 'Enviado desde Mi Halbo', message: shareMessageOf(detail), picture });
    });

  const online = detail?.esOnline === 'S';
  const directions = online ? null : mapLink(detail?.datosUbicacion?.latitud, detail?.datosUbicacion?.longitud);
  const goLinkMap = directions
    ? () => links.open(directions).catch((error) => showDangerMsg(`Error en abrir la pagina ${errorMessage(error)}`))
    : undefined;

  return {
    query,
    task,
    online,
    addToCalendar,
    setAddToCalendar,
    askingPermission,
    allowPermissions,
    saveCiteCalendar,
    getImagenCite,
    goLinkMap,
  };
}
