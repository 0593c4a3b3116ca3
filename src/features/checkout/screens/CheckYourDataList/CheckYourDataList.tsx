import { useState } from 'react';
import { capitalizeFirstWord } from '@/core/texts';
import { othersStay } from '@/features/booking';
import { QueryStatus } from '@/session/QueryStatus';
import { TaskStatus } from '@/session/TaskStatus';
import type { SelectedTherapy } from '@/store/booking/source';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Notice } from '@/ui/cards/labels';
import { ModalActions } from '@/ui/dialogs/ModalActions';
import { Page } from '@/ui/frames/Page';
import { SectionHead } from '@/ui/text/headings';
import { FailureDialog } from '../../parts/FailureDialog';
import { PriceCard } from '../../parts/PriceCard';
import { reservationOf } from './requests';
import { TherapyCard } from './TherapyCard';
import type { CheckYourDataListProps } from './useCheckYourDataListAction';

export function CheckYourDataList(props: CheckYourDataListProps) {
  const { therapies, price, ready, allowsPayment, failure } = props;
  const [toDelete, setToDelete] = useState<SelectedTherapy | null>(null);
  const amountOf = (therapy: SelectedTherapy) =>
    price?.detalleValores?.find((one) => one.codigoReserva === reservationOf(therapy)?.codigoReserva)?.valorTotalCopago;

  return (
    <Page
      title="Revisa tus datos"
      footer={
        <HalboButton text={props.buttonText} greyed={!ready} disabled={!ready} handleButtonClick={props.validateCite} />
      }
    >
      {!props.isPromotion && (
        <PriceCard price={price} convention={props.convention}>
          {!failure && <QueryStatus query={props.query} />}
          {!allowsPayment && (price?.valorCanalVirtual ?? 0) > 0 && (
            <Notice>Recuerda llegar 20 minutos antes de tu cita para realizar el pago en caja.</Notice>
          )}
        </PriceCard>
      )}
      <SectionHead title="Detalles de la cita" />
      {therapies.map((therapy, position) => (
        <TherapyCard
          // biome-ignore lint/suspicious/noArrayIndexKey: a place stays open when its therapy is changed or deleted
          key={position}
          therapy={therapy}
          position={position}
          centreName={props.centreName}
          patientName={props.patientName || therapy.nombrePaciente}
          amount={price || props.isPromotion ? (amountOf(therapy) ?? 0) : null}
          onEdit={() => props.editarTerapiaCita(position)}
          onDelete={() => setToDelete(therapy)}
        />
      ))}

      <TaskStatus task={props.task} />
      <TaskStatus task={props.leaveTask} />
      {!!failure && <FailureDialog message={failure} onAccept={props.navigateToRiVuzur} />}
      <ModalActions
        type="infoDeleteTerapy"
        isVisible={!!toDelete}
        message={`¿Estás seguro de que deseas eliminar la ${capitalizeFirstWord(toDelete?.nombreDetalle)}?`}
        nameButtom1="Sí, eliminar"
        onPressFunction1={() => {
          setToDelete(null);
          if (toDelete) props.eliminarTerapiaCita(toDelete);
        }}
        nameButtom2="No, cancelar"
        onPressFunction2={() => setToDelete(null)}
      />
      <ModalActions
        type="info"
        isVisible={props.isEmpty}
        title="Información"
        message="Eliminaste todas las terapias reservadas, no queda información para mostrar."
        nameButtom="Entiendo"
        onPressFunction={props.chooseAgain}
      />
      <LeaveWarning {...props} />
    </Page>
  );
}

const LeaveWarning = ({
  isLeaving,
  leavingMessage,
  keepsSome,
  allowsPayment,
  validateCite,
  leave,
  stay,
}: CheckYourDataListProps) =>
  allowsPayment ? (
    <ModalActions
      type="isGoBackImportant"
      isVisible={isLeaving}
      message={`Debes pagar tus citas para completar el agendamiento. Si regresas, eliminarás tus citas${keepsSome ? ` nuevas. ${othersStay}` : '.'}`}
      nameButtom1="Pagar"
      onPressFunction1={validateCite}
      nameButtom2="Regresar y eliminar"
      onPressFunction2={leave}
      onPressFunctionCancel={stay}
    />
  ) : (
    <ModalActions
      type="isGoBackImportant"
      isVisible={isLeaving}
      message={leavingMessage}
      nameButtom1="Regresar de todos modos"
      onPressFunction1={leave}
      nameButtom2="Seguir agendando"
      onPressFunction2={stay}
      onPressFunctionCancel={stay}
    />
  );
