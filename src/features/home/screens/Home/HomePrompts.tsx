import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import type { VersionControl } from '@/features/account/data/records';
import { usePushRouting } from '@/features/notifications';
import { lazyDialog } from '@/session/lazyDialog';
import { useQuery } from '@/session/useQuery';
import { SetActivacionExitosa } from '@/store/account/actions';
import { selectSettingsState, selectUserId } from '@/store/account/selectors';
import { getConfigurations } from '@/store/home/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { request } from '@/store/request';
import { getPoliticsUser } from '../../data/policy';

const ModalTour = lazyDialog(() => import('./ModalTour'));
const PolicyNotice = lazyDialog(() => import('./PolicyNotice'));
const HalboSuccessModal = lazyDialog(() => import('./HalboSuccessModal'));
const RequestRatingApp = lazyDialog(() => import('./RequestRatingApp'));

/** A pending tour takes the place of the policy check, which then waits for the next version check. */
const loadWelcome = async (user: string, { tieneTourPendiente, nemonicoTour }: VersionControl) => {
  if (tieneTourPendiente !== 'S') {
    const policy = await getPoliticsUser(user);
    return policy && !policy.isPoliticasAceptadas ? { policy } : null;
  }
  const tour = await request(getConfigurations({ codigoFlujoProceso: 5, codigoPantalla: nemonicoTour }));
  const pictures = tour?.pantallas[0]?.configuraciones.map(({ valor }) => valor);
  return pictures?.length ? { pictures } : null;
};

type Props = {
  /** The version check is under way. */
  checking: boolean;
  /** Its answer; absent when it has failed. */
  version?: VersionControl;
};

/** What the home has to say after the version check: one thing at a time, and only while the home is in view. */
export function HomePrompts({ checking, version }: Props) {
  const dispatch = useDispatch();
  const focused = useIsFocused();
  const user = useSelector(selectUserId);
  const { activacionExitosa, tipoBiometria } = useSelector(selectSettingsState);
  const [welcomed, setWelcomed] = useState(false);
  const [reviewAsked, setReviewAsked] = useState(false);

  const signedIn = version?.loginActivo !== 'N';
  const passed = signedIn && version?.esVersionCorrecta === 'S';
  const welcome = useQuery([user], async () => version && loadWelcome(user, version), { enabled: passed });
  usePushRouting(signedIn && focused);

  if (checking || !focused || !signedIn || welcome.loading) return null;
  if (version && welcome.data && !welcomed) {
    const { pictures, policy } = welcome.data;
    const close = () => setWelcomed(true);
    return pictures ? (
      <ModalTour pictures={pictures} user={user} idActualizacion={version.idActualizacion} onClose={close} />
    ) : (
      <PolicyNotice policy={policy} user={user} onClose={close} />
    );
  }
  if (activacionExitosa)
    return <HalboSuccessModal tipoBiometria={tipoBiometria} onClose={() => dispatch(SetActivacionExitosa(false))} />;
  if (version?.requiereCalificaTienda && !reviewAsked) return <RequestRatingApp onClose={() => setReviewAsked(true)} />;
  return null;
}
