import { useState } from 'react';
import { capitalizeWordsWithDash } from '@/core/texts';
import { TaskStatus } from '@/session/TaskStatus';
import { CardButton } from '@/ui/buttons/CardButton';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { HalboConfirmation } from '@/ui/dialogs/HalboConfirmation';
import { EmptyState } from '@/ui/frames/EmptyState';
import { Page } from '@/ui/frames/Page';
import { Row } from '@/ui/frames/Row';
import { Bold, Txt } from '@/ui/text/Txt';
import type { FavoriteDoctor } from '../../data/records';
import { DoctorList } from '../../parts/DoctorList';
import { DoctorSummary, shownName } from '../../parts/DoctorSummary';
import type { FavoriteDoctorsProps } from './useFavoriteDoctorsAction';

export function FavoriteDoctors({ doctors, query, task, ...props }: FavoriteDoctorsProps) {
  const [toDiscard, setToDiscard] = useState<FavoriteDoctor | null>(null);
  const discard = () => {
    setToDiscard(null);
    if (toDiscard) props.handleDiscardFavoriteDoctor(toDiscard);
  };

  return (
    <Page
      title="Doctores favoritos"
      scroll={false}
      footer={<HalboButton text="Buscar doctor" handleButtonClick={props.navigateToSearchDoctors} />}
    >
      <DoctorList
        doctors={doctors}
        query={query}
        searchable={!!doctors?.length}
        ignoreCase
        empty={<EmptyState drawing="FavoritesDoctorsIcon" title="Aún no tienes doctores favoritos" />}
        renderDoctor={(doctor) => (
          <FavoriteDoctorCard doctor={doctor} onDiscard={setToDiscard} onBook={props.handleBook} />
        )}
      />
      <HalboConfirmation
        isVisible={!!toDiscard}
        title="Eliminar Doctor"
        subtitle="¿Estás seguro de eliminar este doctor de tu lista de favoritos?"
        onCancel={() => setToDiscard(null)}
        onConfirm={discard}
      />
      <TaskStatus task={task} />
    </Page>
  );
}

type CardProps = { doctor: FavoriteDoctor } & Record<'onDiscard' | 'onBook', (doctor: FavoriteDoctor) => void>;

const FavoriteDoctorCard = ({ doctor, onDiscard, onBook }: CardProps) => (
  <Card label={`Dr(a) ${shownName(doctor.primerNombre, doctor.primerApellido)}`}>
    <DoctorSummary
      doctor={doctor}
      givenNames={shownName(doctor.primerNombre, doctor.segundoNombre)}
      specialty={capitalizeWordsWithDash(doctor.nombreEspecialidad)}
      note={
        !!doctor.dia && (
          <Txt>
            Disponibilidad: <Bold>{doctor.dia}</Bold>
          </Txt>
        )
      }
    />
    <Row justify="flex-end" wrap>
      <CardButton kind="secondary" text="Descartar" onPress={() => onDiscard(doctor)} />
      <CardButton text="Reservar Cita" onPress={() => onBook(doctor)} />
    </Row>
  </Card>
);
