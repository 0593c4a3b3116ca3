import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { capitalizeSentence, capitalizeWordsWithDash, safeText } from '@/core/texts';
import { useLeaveAfterReserving } from '@/session/reservations';
import type { Routes } from '@/session/routes';
import { TaskStatus } from '@/session/TaskStatus';
import { useParamsGuard } from '@/session/useParamsGuard';
import { useTask } from '@/session/useTask';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { Status } from '@/ui/cards/labels';
import { Drawing } from '@/ui/drawings/Drawing';
import { Page } from '@/ui/frames/Page';
import { Column, Row } from '@/ui/frames/Row';
import { SectionHead } from '@/ui/text/headings';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { ModalMessage } from '../../parts/ModalMessage';
import { bookSession, isBookable } from './bookSession';

export default function DentalTreatmentDetailScreen() {
  const { params } = useRoute<RouteProp<Routes, 'DentalTreatmentDetailScreen'>>();
  useParamsGuard(!!params);
  return params ? <Session {...params} /> : null;
}

function Session(props: NonNullable<Routes['DentalTreatmentDetailScreen']>) {
  const { treatmentDetails: session, previousTreatmentState, datosConvenio = null } = props;
  const navigation = useNavigation();
  const task = useTask();
  useLeaveAfterReserving();
  const [showsOrderRule, showOrderRule] = useState(false);
  const attended = session.estado === 'ATENDIDO';
  const paid = session.esPagada === 'S';
  const bookable = isBookable(previousTreatmentState);
  // Other dental services are arranged by phone, as their card says.
  const booksHere = session.tipoCard === 'SESION' && !!session.habilitaBotonAgendar && !attended;

  const agendar = () => task.run(async () => navigation.navigate(await bookSession(session, datosConvenio)));

  return (
    <Page
      title="Detalle"
      footer={
        booksHere && (
          <HalboButton
            text={paid ? session.detalleReserva?.nombreBotonCambiar || 'Cambiar fecha' : 'Agendar'}
            greyed={!bookable}
            handleButtonClick={bookable ? agendar : () => showOrderRule(true)}
          />
        )
      }
    >
      <SectionHead
        title={`${capitalizeSentence(safeText(session.nombreServicio))}: Procedimientos ${attended ? 'realizados' : 'pendientes'}`}
      />
      <Row>
        <Drawing name="TimeIcon" width={20} height={20} color={Colors.HalboCeleste} />
        <Txt>{`Duracion de la sesíon: ${safeText(session.duracion)}`}</Txt>
      </Row>
      {session.detallesSesion?.map(({ nombrePrestacion, estado }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes, and its rows have no code of their own
        <Card key={index}>
          <Row>
            <Column>
              <Txt>{capitalizeWordsWithDash(safeText(nombrePrestacion))}</Txt>
            </Column>
            <Status
              text={paid ? (estado === 'ATENDIDO' ? 'Atendida' : 'Comprado') : 'Por comprar'}
              tone={paid ? 'success' : 'warning'}
              icon={attended ? 'CheckGreen' : undefined}
            />
          </Row>
        </Card>
      ))}
      <TaskStatus task={task} />
      <ModalMessage
        visible={showsOrderRule}
        title="Información"
        message={`Primero debes agendar la sesión número ${(session.numeroSesion ?? 0) - 1}`}
        buttonText1="Entiendo"
        onButton1Press={() => showOrderRule(false)}
      />
    </Page>
  );
}
