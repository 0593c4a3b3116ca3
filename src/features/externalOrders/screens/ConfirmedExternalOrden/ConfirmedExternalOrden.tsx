import { View } from 'react-native';
import { capitalizeWords, upperCaseWord } from '@/core/texts';
import { TaskStatus } from '@/session/TaskStatus';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Notice } from '@/ui/cards/labels';
import { callPhone } from '@/ui/dialogs/callPhone';
import { infoDialog } from '@/ui/dialogs/infoDialog';
import { ModalActions } from '@/ui/dialogs/ModalActions';
import { ModalHalboWarning } from '@/ui/dialogs/ModalHalboWarning';
import { Page } from '@/ui/frames/Page';
import { ExamsCard } from '../../parts/ExamsCard';
import { Field, PhoneField } from '../../parts/fields';
import type { ConfirmedExternalOrdenProps } from './useConfirmedExternalOrdenAction';

export function ConfirmedExternalOrden({ order, insurance, ...props }: ConfirmedExternalOrdenProps) {
  return (
    <Page
      title="Confirmación de cita"
      footer={<HalboButton text="Confirmar y pagar" handleButtonClick={props.saveCite} />}
    >
      {props.isReserved && <Notice tone="success">Tu visita ya está reservada para esta fecha y horario.</Notice>}
      <ExamsCard order={order} />
      <View>
        <Field labelText="Fecha de atención" value={props.date} />
        <Field labelText="Horario de llegada" value={props.horary} />
        <Field labelText="Paciente" value={capitalizeWords(order.nombrePaciente)} />
        <Field labelText="Dirección" value={upperCaseWord(order.direccion)} />
        <PhoneField value={order.telefono ?? ''} />
      </View>
      <TaskStatus task={props.task} dialog={infoDialog} />
      <ModalHalboWarning
        isVisible={props.booked}
        title="Tu cita ha sido agendada"
        subtitle="Recuerda que para confirmarla debes realizar el pago."
        buttonsDirection="row"
        buttonName1="Cancelar"
        onButton1Click={props.closeBooked}
        buttonName2="Ok"
        onButton2Click={props.closeBooked}
      />
      <ModalActions
        type="infoConventionValue3"
        isVisible={!!insurance}
        isEdit
        dataInfo={{ ...insurance, mostraOpcionLlamar: !!insurance?.numeroContactCenter }}
        nameButtom1="Llamar"
        onPressFunction1={() => {
          props.closeInsurance();
          callPhone(insurance?.numeroContactCenter);
        }}
        nameButtom2="Continuar"
        onPressFunction2={props.closeInsurance}
      />
    </Page>
  );
}
