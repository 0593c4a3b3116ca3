import { View } from 'react-native';
import { TaskStatus } from '@/session/TaskStatus';
import { locationReason } from '@/session/useLocationPermission';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { HalboPermision } from '@/ui/dialogs/HalboPermision';
import { infoDialog } from '@/ui/dialogs/infoDialog';
import { ModalActions } from '@/ui/dialogs/ModalActions';
import { FormPage } from '@/ui/frames/FormPage';
import { Divider } from '@/ui/frames/Row';
import { PageTitle, SectionHead } from '@/ui/text/headings';
import { Field, MailField, PhoneField } from '../../parts/fields';
import { Attachments } from './Attachments';
import type { RegisterExternalOrderProps } from './useRegisterExternalOrderAction';

const reasons = [
  { title: 'Acceso a tu cámara', subtitle: 'Para capturar y subir órdenes de laboratorio o recetas externas.' },
  { title: 'Acceso a tus archivos e imágenes', subtitle: 'Para la descarga de tus recetas y órdenes médicas.' },
  { title: 'Acceso a tu ubicación', subtitle: locationReason },
];

export function RegisterExternalOrder({ patient, agreement, invalid, ...props }: RegisterExternalOrderProps) {
  return (
    <FormPage
      missing={props.problems}
      onMissingSeen={props.closeProblems}
      status={<TaskStatus task={props.task} dialog={infoDialog} />}
    >
      <PageTitle title="Registrar orden externa" />
      <Attachments {...props.attachments} invalid={invalid('files')} />
      <Divider />
      <SectionHead title="Registro de datos del paciente" />
      <View>
        <Field labelText="Nombre del paciente" placeholder="Paciente" value={props.name} />
        <Field labelText="Cédula o pasaporte *" placeholder="Cédula o pasaporte" value={patient.numeroIdentificacion} />
        {props.atHome && <Field labelText="Dirección *" placeholder="Dirección" value={patient.direccion ?? ''} />}
        <MailField {...props.mail} invalid={invalid('mail')} />
        <PhoneField {...props.phone} invalid={invalid('phone')} />
        {agreement !== null && (
          <Field labelText="Convenio *" placeholder="Convenio" value={agreement} invalid={invalid('agreement')} />
        )}
      </View>
      <HalboButton text="Siguiente" handleButtonClick={props.saveExternalOrden} />
      <HalboPermision
        isVisible={props.explaining}
        title="Halbo necesita:"
        permissions={reasons}
        onConfirm={props.allowPermissions}
      />
      <ModalActions
        type="confirmedCiteWithoutBilling"
        isVisible={props.registered}
        title="Registro exitoso"
        message="Tu solicitud está en revisión, un asesor la validará y pronto podrás continuar con tu proceso"
        onPressFunction={props.backToList}
      />
    </FormPage>
  );
}
