import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { choosePatient } from '@/features/family';
import { TrackEventUxCamWithUser } from '@/session/tracking';
import { selectSignInState } from '@/store/account/selectors';
import { initiateMyAppointments } from '@/store/appointments/actions';
import { selectCenterPreview } from '@/store/booking/actions';
import { SaveExternalOrderParams } from '@/store/externalOrders/actions';
import { familyGroup } from '@/store/family/actions';
import { selectFamiliars } from '@/store/family/selectors';
import { useDispatch, useSelector } from '@/store/hooks';
import type { Action } from '@/store/kit';
import { initiateImagesProcedures, initiatePhysicalTherapy, initiatePLaboratory } from '@/store/orders/lists';
import { InitiateMedicalRecipeAppointment } from '@/store/prescriptions/list';
import { leaveBooking } from '../../start';

/** Whoever comes back here has left his booking. */
export function useMeetingAction() {
  const dispatch = useDispatch();
  const people = useSelector(selectFamiliars);
  const identificacion = useSelector(selectSignInState).numeroIdentificacion ?? '';

  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: with his group, more is known of the user himself
    useCallback(() => {
      leaveBooking();
      choosePatient();
    }, [people]),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: as the screen opens
  useEffect(() => {
    TrackEventUxCamWithUser('Citas');
    dispatch(selectCenterPreview(false)); // also when the choice of a patient opens over it at once
    dispatch(familyGroup({ identificacion }));
  }, []);
}

/** Where the tiles lead. A list opens on its first page and for the user himself. */
export function useMeetingPresenter() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const { identificacion, numeroIdentificacion, nombre, codigoTipoIdentificacion, numeroPaciente } =
    useSelector(selectSignInState);

  const list =
    (
      route: 'Laboratory' | 'ImagesProcedures' | 'PhysicalTherapy' | 'MedicalRecipe' | 'MyAppointments',
      begin: Action,
    ) =>
    () => {
      dispatch(begin);
      navigation.navigate(route);
    };
  return {
    openPatients: () => navigation.navigate('ChoosePatient'),
    openLaboratory: list('Laboratory', initiatePLaboratory()),
    openImages: list('ImagesProcedures', initiateImagesProcedures()),
    openTherapies: list('PhysicalTherapy', initiatePhysicalTherapy()),
    openPrescriptions: list('MedicalRecipe', InitiateMedicalRecipeAppointment()),
    openExternalOrders: () => {
      const user = {
        numeroIdentificacion: numeroIdentificacion ?? '',
        nombre,
        codigoTipoIdentificacion,
        numeroPaciente,
      };
      dispatch(
        SaveExternalOrderParams({
          user,
          ciSelected: identificacion,
          nameSelected: nombre ?? '',
          typeIdentification: codigoTipoIdentificacion ?? '',
          numberPacient: numeroPaciente ?? '',
        }),
      );
      navigation.navigate('MyExternalOrders');
    },
    openUpcoming: list('MyAppointments', initiateMyAppointments('UPCOMING')),
    openHistory: list('MyAppointments', initiateMyAppointments('HISTORY')),
  };
}
export type Destinations = ReturnType<typeof useMeetingPresenter>;
