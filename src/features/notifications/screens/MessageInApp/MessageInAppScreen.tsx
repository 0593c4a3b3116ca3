import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { dataOf, RequestError, somethingWrong } from '@/core/answer';
import { loadPendingRating } from '@/features/doctors';
import { getValueConfiguration, loadConfiguration } from '@/session/configuration';
import { navigation as root } from '@/session/navigation';
import type { RouteName, Routes } from '@/session/routes';
import { TaskStatus } from '@/session/TaskStatus';
import { useQuery } from '@/session/useQuery';
import { useTask } from '@/session/useTask';
import { selectUserId } from '@/store/account/selectors';
import { initiateMyAppointments } from '@/store/appointments/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { illustrationHeight } from '@/ui/frames/EmptyState';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { getsubtitleConfig } from '@/ui/text/starred';
import { confirmTurn, getPromotionOfQueue } from '../../data/calls';
import { Message } from '../../parts/Message';
import { ExitButton, Pending } from '../../parts/Pending';
import { loadPromotion, Promotion } from '../../parts/Promotion';
import { useBackKeyTaken } from '../../parts/useBackKeyTaken';
import { markPushHandled } from '../../pushRouting';
import { type ConfiguredMessage, type FixedMessage, messageOf } from './messages';

type Props = Routes['MessageInApp'] & { onLeave: () => void };

const openAboveHome = (name: RouteName) => {
  markPushHandled();
  root.resetRoot({ index: 1, routes: [{ name: 'RiVuzur' }, { name }] });
};

export default function MessageInAppScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Routes, 'MessageInApp'>>();
  useBackKeyTaken();
  const onLeave = () => {
    markPushHandled();
    if (navigation.isFocused()) navigation.goBack();
  };

  const message = messageOf(params.notificationType);
  switch (message?.kind) {
    case 'fixed':
      return <Fixed message={message} onLeave={onLeave} />;
    case 'configured':
      return <Configured message={message} {...params} onLeave={onLeave} />;
    case 'promotion':
      return <QueuedPromotion {...params} onLeave={onLeave} />;
    case 'rating':
      return <Rating {...params} onLeave={onLeave} />;
    default:
      return <Pending onLeave={onLeave} />;
  }
}

function Fixed({ message: { title, text, picture, action }, onLeave }: { message: FixedMessage; onLeave: () => void }) {
  const dispatch = useDispatch();
  const act = () => {
    if (!action?.opens) return onLeave();
    if (action.opens === 'MyAppointments') dispatch(initiateMyAppointments('UPCOMING'));
    openAboveHome(action.opens);
  };
  return (
    <Message
      icon="NotificacionInApp"
      title={title}
      text={getsubtitleConfig(text)}
      picture={picture}
      buttons={
        <>
          <HalboButton text={action?.text ?? 'Entendido'} handleButtonClick={act} />
          {action && <ExitButton onLeave={onLeave} />}
        </>
      }
    />
  );
}

function Configured({ message, idCola = '', onLeave }: Props & { message: ConfiguredMessage }) {
  const task = useTask();
  const params = { codigoFlujoProceso: 2, codigoPantalla: message.screen, valorFiltro: idCola };
  const query = useQuery([params], async () => {
    const content = await loadConfiguration({ ...params, tipoFiltro: 'ID_COLA' });
    if (!content) throw new RequestError(somethingWrong);
    return content;
  });
  const [failed, setFailed] = useState(false);
  const content = query.data;
  if (!content) return <Pending query={query} onLeave={onLeave} />;

  const confirm = () =>
    task.run(async () => {
      await confirmTurn({ idReserva: content.codigoReserva, esNotificacion: 'S' })
        .then(dataOf)
        .catch((error: unknown) => {
          setFailed(true);
          throw error;
        });
      onLeave();
    });
  const [icon, picture] = [1, 2].map((number) => getValueConfiguration(content, 'IMAGE', number));
  return (
    <>
      <Message
        icon={icon ? <RemoteImage vector uri={icon} width={64} height={64} /> : undefined}
        title={getValueConfiguration(content, 'TITLE')}
        text={getsubtitleConfig(getValueConfiguration(content, 'MESSAGE'))}
        picture={picture ? <RemoteImage vector uri={picture} width="100%" height={illustrationHeight} /> : undefined}
        buttons={
          <>
            <HalboButton text="Entendido" handleButtonClick={message.confirmsTurn ? confirm : onLeave} />
            {/* A turn that can't be confirmed must not hold the patient here. */}
            {failed && <ExitButton onLeave={onLeave} />}
          </>
        }
      />
      <TaskStatus task={task} />
    </>
  );
}

function QueuedPromotion({ idCola, onLeave }: Props) {
  const query = useQuery([idCola], () => loadPromotion(getPromotionOfQueue, idCola));
  return query.data ? (
    <Promotion promotion={query.data} delay={500} onLeave={onLeave} />
  ) : (
    <Pending query={query} onLeave={onLeave} />
  );
}

function Rating({ secuenciaAtencion = '', onLeave }: Props) {
  const numeroIdentificacion = useSelector(selectUserId);
  const query = useQuery([secuenciaAtencion], () => loadPendingRating({ numeroIdentificacion, secuenciaAtencion }));
  const goOn = useEffectEvent((pending: boolean) => (pending ? openAboveHome('DoctorRatingScreen') : onLeave()));
  useEffect(() => {
    if (query.data !== undefined) goOn(query.data);
  }, [query.data]);
  return <Pending query={query} onLeave={onLeave} />;
}
