import type { ComponentProps } from 'react';
import { HalboWindowBlock } from '@/navigation/lock/Lock';
import ModalUpdateApp from '@/session/updateNotice/ModalUpdateApp';
import { showDangerMsg, showSuccessMessage } from '@/ui/dialogs/flash';
import { HalboConfirmation } from '@/ui/dialogs/HalboConfirmation';
import { HalboModalError } from '@/ui/dialogs/HalboModalError';
import { HalboPermision } from '@/ui/dialogs/HalboPermision';
import { InternetStatus } from '@/ui/dialogs/InternetStatus';
import { ModalActions } from '@/ui/dialogs/ModalActions';
import { ModalHalboWarning } from '@/ui/dialogs/ModalHalboWarning';
import { RequiredFieldsModal } from '@/ui/dialogs/RequiredFieldsModal';
import { Drawing } from '@/ui/drawings/Drawing';
import { Layer } from '@/ui/layers/Layer';
import { type Exhibits, pressed, withOpenButton } from './exhibits';

const long = 'Por favor acércate a la central médica con tu cédula y la orden original. '.repeat(12);
const permissions = [
  { title: 'Acceso a tu cámara', subtitle: 'Para capturar y subir órdenes de laboratorio o recetas externas.' },
  { title: 'Acceso a tus archivos e imágenes', subtitle: 'Para la descarga de tus recetas y órdenes médicas.' },
];
const insurer = {
  mensajeReserva: 'Tu seguro *no permite* pagar esta cita en la aplicación.',
  mensajePago: 'Llámanos al *04 600 9600* para agendarla.',
  mensajeValidacion: 'El valor de tu cita es de *$ 12,50*.',
  mensajeValidacion1: 'Al cambiar la cita, el valor pasa a *$ 18,00*.',
  mensajeValidacion2: 'Paga en la central médica.',
  numeroContactCenter: '046009600',
  mostraOpcionLlamar: true,
};

type Actions = ComponentProps<typeof ModalActions>;

/** By type, and after a comma by what else is special. */
const actions: Record<string, Omit<Actions, 'type'>> = {
  info: { message: 'Tu orden ha sido registrada.<br/>Te avisaremos cuando esté lista.' },
  'info, long': { title: 'Preparación', message: long },
  'info-MultiTherapies': {
    title: 'Tus terapias',
    messages: [
      { nombreDetalle: 'TERAPIA DE LENGUAJE', dataChooseHorary: { diaHora: 'Lun 12 mayo 10:30' } },
      { nombreDetalle: 'REHABILITACIÓN PULMONAR PEDIÁTRICA', dataChooseHorary: { diaHora: 'Mar 13 mayo 08:00' } },
      { nombreDetalle: 'MASOTERAPIA' },
    ],
  },
  infoValidateField: {
    subtitle: 'Revisa los datos de tu tarjeta',
    message: 'El código de seguridad tiene tres números.',
  },
  infoIcon: { title: 'Pago en proceso', message: 'Puede tardar unos minutos.' },
  'infoIcon, error, hasCancelButton': {
    typeIcon: 'error',
    message: 'No se pudo completar el pago.',
    nameButtom: 'Reintentar',
    hasCancelButton: true,
  },
  previousPreparation: {
    data: [
      { examenes: 'GLUCOSA, COLESTEROL TOTAL', preparacionPrevia: ['AYUNO DE 12 HORAS', 'NO FUMAR'] },
      { examenes: 'UROCULTIVO', preparacionPrevia: ['PRIMERA ORINA DE LA MAÑANA'] },
    ],
  },
  'previousPreparation, empty': {},
  detailsExam: {
    data: [
      { nombrePacienteOrden: 'ANA LUCÍA TORRES', examenes: [{ nombreExamen: 'GLUCOSA' }, { nombreExamen: 'UREA' }] },
      { nombrePacienteOrden: 'LUIS TORRES', examenes: [{ nombreExamen: 'BIOMETRÍA HEMÁTICA' }] },
    ],
  },
  RequiredInputError: {
    messageError: [{ message: 'Selecciona una ciudad' }, { message: 'Adjunta la foto de tu orden' }],
  },
  politics: {},
  confirmedCiteWithoutBilling: { title: 'Cita confirmada', message: 'Podrás ver tu factura más tarde.' },
  loaderConvention: {},
  convention: {
    nameButtom: 'Cancelar',
    convention: [
      { nombreConvenio: 'SEGURO FAMILIAR INTEGRAL' },
      { nombreConvenio: 'PLAN EMPRESARIAL DE OTORRINOLARINGOLOGÍA PEDIÁTRICA' },
      { nombreAseguradora: 'NINGUNO' },
    ],
  },
  'convention, many': {
    nameButtom: 'Cancelar',
    convention: Array.from({ length: 24 }, (_, place) => ({ nombreConvenio: `PLAN DE SALUD ${place + 1}` })),
  },
  'convention, empty': { nameButtom: 'Cancelar', convention: null },
  selectMethodBuy: { nameButtom1: 'Pagar con tarjeta', nameButtom2: 'Enviar link de pago' },
  permisions: { message: 'Necesitamos tu ubicación para encontrar centrales cercanas.' },
  'permisions, multiple': { title: 'Halbo necesita: ', multiple: true, message: permissions },
  linkPay: {},
  isBuyImportant: {},
  infoConventionValue2: { nameButtom1: 'Llamar' },
  infoConventionCiteDetailsValue: { nameButtom1: 'Llamar', dataInfo: insurer },
  'infoConventionCiteDetailsValue, isEdit, no phone': {
    isEdit: true,
    dataInfo: { ...insurer, numeroContactCenter: '' },
  },
  infoSpecialtyRequieresTreatment: { dataInfo: 'Esta especialidad necesita una orden médica.' },
  delete: { title: 'Eliminar orden', message: '¿Deseas eliminar esta orden?' },
  isGoBackImportant: {},
  isDateCiteQueals: {},
  infoDeleteTerapy: {},
  infoConventionValue3: { nameButtom1: 'Llamar', dataInfo: insurer },
  infoConventionValue: { nameButtom1: 'Llamar', dataInfo: insurer },
};
const callbacks = ['', '1', '2', '3', 'Cancel', 'Success'].map((which) => `onPressFunction${which}`);
const action = ([state, props]: [string, Omit<Actions, 'type'>]) => [
  state,
  withOpenButton(
    (isVisible, close) => (
      <ModalActions
        {...Object.fromEntries(callbacks.map((name) => [name, close]))}
        onSelectConvention={close}
        setIsModalVisible={close}
        {...props}
        type={state.split(',')[0] as Actions['type']}
        isVisible={isVisible}
      />
    ),
    state === 'loaderConvention',
  ),
];

const warning = (props: ComponentProps<typeof ModalHalboWarning>) =>
  withOpenButton(
    (isVisible, close) => (
      <ModalHalboWarning {...props} isVisible={isVisible} onButton1Click={close} onButton2Click={close} />
    ),
    !props.buttonName1,
  );
const confirmation = (title?: string) =>
  withOpenButton((isVisible, close) => (
    <HalboConfirmation
      isVisible={isVisible}
      title={title}
      subtitle="¿Estás seguro(a) de eliminar a Luis de tu grupo familiar?"
      onCancel={close}
      onConfirm={close}
    />
  ));

export const dialogs: Exhibits = {
  ModalActions: Object.fromEntries(Object.entries(actions).map(action)),
  ModalHalboWarning: {
    'no button': warning({ title: 'Halbo', subtitle: 'Tu cita ha sido agendada.' }),
    'one button': warning({
      title: 'Halbo',
      subtitle: 'La contraseña ingresada es incorrecta.',
      buttonName1: 'Aceptar',
    }),
    'two buttons, hasIconTitle': warning({
      hasIconTitle: true,
      renderIcon: <Drawing name="Warning" width={48} height={48} />,
      title: '¿Ya realizaste el pago?',
      subtitle: 'Si no lo has hecho, tu cita se eliminará.',
      buttonName1: 'Sí lo hice',
      buttonName2: 'No lo he hecho',
    }),
    'row, no subtitle': warning({
      title: 'Tu cuenta ya existe',
      buttonName1: 'Cancelar',
      buttonName2: 'Cambiar mi clave',
      buttonsDirection: 'row',
    }),
  },
  RequiredFieldsModal: {
    items: withOpenButton((isVisible, close) => (
      <RequiredFieldsModal
        isVisible={isVisible}
        title="Campos requeridos"
        items={['Número de identificación', 'Acepta los términos, condiciones y políticas de privacidad']}
        onClose={close}
      />
    )),
  },
  HalboConfirmation: { title: confirmation('Eliminar Familiar'), 'no title': confirmation() },
  HalboModalError: {
    subtitle: withOpenButton((isVisible, close) => (
      <HalboModalError
        isVisible={isVisible}
        title="Halbo"
        subtitle="No se ha podido conectar con el servidor, revisa tu conexión a internet"
        buttonName="Aceptar"
        onButtonClick={close}
      />
    )),
  },
  HalboPermision: {
    'one permission': withOpenButton((isVisible, close) => (
      <HalboPermision
        isVisible={isVisible}
        title="Halbo necesita acceso a tu ubicación"
        subtitle="Para mostrarte centrales médicas cerca de ti."
        onConfirm={close}
      />
    )),
    several: withOpenButton((isVisible, close) => (
      <HalboPermision isVisible={isVisible} title="Halbo necesita:" permissions={permissions} onConfirm={close} />
    )),
  },
  flash: {
    showDangerMsg: pressed(() => showDangerMsg('Debe seleccionar especialidad.')),
    showSuccessMessage: pressed(() => showSuccessMessage('Link copiado')),
  },
  InternetStatus: {
    offline: withOpenButton((isVisible, close) => (
      <InternetStatus isVisible={isVisible} setVisibleModalInternet={close} />
    )),
  },
  'ModalUpdateApp (src/session)': {
    'as the backend has it': withOpenButton((open, close) => (
      <ModalUpdateApp showModalUpdate={open} isVersionUpdate onCloseModalUpdate={close} />
    )),
  },
  'HalboWindowBlock (src/navigation)': {
    locked: withOpenButton(
      (open, close) =>
        open && (
          <Layer level="lock">
            <HalboWindowBlock onPress={close} />
          </Layer>
        ),
    ),
  },
};
