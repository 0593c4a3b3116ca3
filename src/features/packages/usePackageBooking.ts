import { useNavigation } from '@react-navigation/native';
import { RequestError } from '@/core/answer';
import { chooseWithoutForm, startBooking } from '@/features/booking';
import { useTask } from '@/session/useTask';
import { reduxState } from '@/store/access';
import { selectUserId } from '@/store/account/selectors';
import { familyGroup } from '@/store/family/actions';
import { selectHimself } from '@/store/family/selectors';
import { request } from '@/store/request';
import type { PackageItem, PatientPackage, PatientPackageDetail } from './data/records';

/** A package names its patient by number only, and a reservation needs his document: never the user's in its place. */
const patientOf = async ({ idPaciente }: PackageItem) => {
  const state = reduxState.getState();
  const himself = selectHimself(state);
  if (Number(himself.numeroPaciente) === idPaciente) return himself;
  const { familiarList } = await request(familyGroup({ identificacion: selectUserId(state) }));
  const relative = familiarList.find((one) => one.numeroPaciente && Number(one.numeroPaciente) === idPaciente);
  if (!relative)
    throw new RequestError('Para agendar esta promoción, agrega primero a su paciente en Familia y amigos.');
  return relative;
};

/** Hands a service of a bought package over to the booking. An item that has a reservation gets a new date. */
export function usePackageBooking(purchase: PackageItem) {
  const navigation = useNavigation();
  const task = useTask();

  const book = (group: PatientPackage, item: PatientPackageDetail) =>
    task.run(async () => {
      const patient = await patientOf(purchase);
      const flow = item.detalleReserva ? 'reagenda/paquetes' : 'agenda/paquetes';
      startBooking({ kind: 'package', patient, purchase, group, item }, { flow });
      if ((group.esOnline ?? 'N') === 'N') return navigation.navigate('PromotionAppointmentData');
      chooseWithoutForm({ specialty: group, online: true });
      navigation.navigate('ChooseDoctor');
    });
  return { task, book };
}
