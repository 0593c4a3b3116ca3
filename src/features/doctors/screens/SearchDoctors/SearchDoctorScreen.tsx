import { unlessDone } from '@/core/answer';
import { capitalizeSentence } from '@/core/texts';
import { TaskStatus } from '@/session/TaskStatus';
import { useScreenTracking } from '@/session/tracking';
import { useQuery } from '@/session/useQuery';
import { useTask } from '@/session/useTask';
import { selectUserId, selectVersionControl } from '@/store/account/selectors';
import { AddFavoriteDoctor, Doctors, favoritesDoctors } from '@/store/doctors/actions';
import { useSelector } from '@/store/hooks';
import { request } from '@/store/request';
import { IconButton } from '@/ui/buttons/CardButton';
import { Card } from '@/ui/cards/Card';
import { showSuccessMessage } from '@/ui/dialogs/flash';
import { EmptyState } from '@/ui/frames/EmptyState';
import { Page } from '@/ui/frames/Page';
import type { DoctorProfile } from '../../data/records';
import { DoctorList } from '../../parts/DoctorList';
import { DoctorSummary, shownName } from '../../parts/DoctorSummary';
import { favoriteBodyOf } from '../../search';

/** A doctor may work in several specialties and centres, and by video. */
const identity = ['codigoProfesional', 'codigoEspecialidad', 'codigoSucursal', 'esOnline'] as const;

/** The doctors who have attended the user, from whom he picks his favourites. */
export default function SearchDoctorScreen() {
  useScreenTracking('Doctores favoritos / buscar');
  const identificacion = useSelector(selectUserId);
  const { codigoRastreo } = useSelector(selectVersionControl);
  // The reload goes out beside an addition, whose outcome its failure must not cover.
  const query = useQuery([identificacion], () => request(Doctors({ identificacion })), { quiet: true });
  const task = useTask();

  const isFavorite = async (doctor: DoctorProfile) => {
    const favorites = (await request(favoritesDoctors({ identificacion }, codigoRastreo))) ?? [];
    return favorites.some((one) => identity.every((field) => one[field] && one[field] === doctor[field]));
  };
  const handleAddFavoriteDoctor = (doctor: DoctorProfile) =>
    task.run(async () => {
      const added = request(AddFavoriteDoctor(favoriteBodyOf(doctor), { identificacion }));
      query.refetch();
      // The words without an answer are true as well of a doctor who was there before.
      showSuccessMessage(
        (await added.catch(unlessDone(() => isFavorite(doctor)))) ?? 'Este doctor está en tus favoritos.',
      );
    });

  return (
    <Page title="Busca un nombre" scroll={false}>
      <DoctorList
        doctors={query.data}
        query={query}
        searchable
        ignoreCase={false}
        empty={<EmptyState drawing="NoDoctors" title="Aún no tienes doctores" />}
        renderDoctor={(doctor) => <DoctorCard doctor={doctor} onAdd={handleAddFavoriteDoctor} />}
      />
      <TaskStatus task={task} />
    </Page>
  );
}

function DoctorCard({ doctor, onAdd }: { doctor: DoctorProfile; onAdd: (doctor: DoctorProfile) => void }) {
  const name = `Dr(a) ${shownName(doctor.primerNombre, doctor.primerApellido)}`;
  return (
    <Card label={name}>
      <DoctorSummary
        doctor={doctor}
        givenNames={shownName(doctor.primerNombre)}
        specialty={capitalizeSentence(doctor.nombreEspecialidad ?? '')}
        action={<IconButton filled icon="Plus" label={`Agregar a favoritos: ${name}`} onPress={() => onAdd(doctor)} />}
      />
    </Card>
  );
}
