import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Drawing } from '@/ui/drawings/Drawing';
import { showDangerMsg, showSuccessMessage } from './flash';
import { HalboConfirmation } from './HalboConfirmation';
import { HalboModalError } from './HalboModalError';
import { HalboPermision } from './HalboPermision';
import { InternetStatus } from './InternetStatus';
import { ModalActions } from './ModalActions';
import { ModalHalboWarning } from './ModalHalboWarning';
import { RequiredFieldsModal } from './RequiredFieldsModal';

type Dialog = (isVisible: boolean, close: () => void) => ReactNode;

/** A dialog lies over the whole page, so each waits behind a button. */
function Door({ name, dialog }: { name: string; dialog: Dialog }) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <HalboButton text={name} handleButtonClick={() => setOpen(true)} />
      {dialog(open, () => setOpen(false))}
    </>
  );
}

const long = 'Por favor acércate a la central médica con tu cédula y la orden original. '.repeat(12);
const agreements = ['SEGURO FAMILIAR INTEGRAL', 'PLAN EMPRESARIAL DE OTORRINOLARINGOLOGÍA PEDIÁTRICA', 'NINGUNO'];
const insurer = {
  mensajeReserva: 'Tu seguro *no permite* pagar esta cita en la aplicación.',
  mensajePago: 'Llámanos al *04 600 9600* para agendarla.',
  mensajeValidacion: 'El valor de tu cita es de *$ 12,50*.',
  mensajeValidacion1: 'Al cambiar la cita, el valor pasa a *$ 18,00*.',
  mensajeValidacion2: 'Paga en la central médica.',
  numeroContactCenter: '046009600',
  mostraOpcionLlamar: true,
};
const callbacks = ['', '1', '2', '3', 'Cancel', 'Success'].map((which) => `onPressFunction${which}`);
const actions =
  (props: ComponentProps<typeof ModalActions>): Dialog =>
  (isVisible, close) => (
    <ModalActions
      isVisible={isVisible}
      {...Object.fromEntries(callbacks.map((name) => [name, close]))}
      setIsModalVisible={close}
      onSelectConvention={close}
      {...props}
    />
  );

/** Closes the dialogs that have no button. */
function Later({ then }: { then: () => void }) {
  useEffect(() => {
    const timer = setTimeout(then, 3000);
    return () => clearTimeout(timer);
  }, [then]);
  return null;
}

const dialogs: Record<string, Dialog> = {
  'ModalHalboWarning: no button': (isVisible, close) => (
    <>
      <ModalHalboWarning isVisible={isVisible} title="Halbo" subtitle="Tu cita ha sido agendada." />
      {isVisible && <Later then={close} />}
    </>
  ),
  'ModalHalboWarning: one button': (isVisible, close) => (
    <ModalHalboWarning
      isVisible={isVisible}
      title="Halbo"
      subtitle="La contraseña ingresada es incorrecta."
      buttonName1="Aceptar"
      onButton1Click={close}
    />
  ),
  'ModalHalboWarning: two buttons, icon': (isVisible, close) => (
    <ModalHalboWarning
      isVisible={isVisible}
      hasIconTitle
      renderIcon={<Drawing name="Warning" width={48} height={48} />}
      title="¿Ya realizaste el pago?"
      subtitle="Si no lo has hecho, tu cita se eliminará."
      buttonName1="Sí lo hice"
      onButton1Click={close}
      buttonName2="No lo he hecho"
      onButton2Click={close}
    />
  ),
  'ModalHalboWarning: row, no subtitle': (isVisible, close) => (
    <ModalHalboWarning
      isVisible={isVisible}
      title="Tu cuenta ya existe"
      buttonName1="Cancelar"
      onButton1Click={close}
      buttonName2="Cambiar mi clave"
      onButton2Click={close}
      buttonsDirection="row"
    />
  ),
  RequiredFieldsModal: (isVisible, close) => (
    <RequiredFieldsModal
      isVisible={isVisible}
      title="Campos requeridos"
      items={['Número de identificación', 'Contraseña', 'Acepta los términos, condiciones y políticas de privacidad']}
      onClose={close}
    />
  ),
  HalboConfirmation: (isVisible, close) => (
    <HalboConfirmation
      isVisible={isVisible}
      title="Eliminar Familiar"
      subtitle="¿Estás seguro(a) de eliminar a Luis de tu grupo familiar?"
      onCancel={close}
      onConfirm={close}
    />
  ),
  'HalboConfirmation: no title': (isVisible, close) => (
    <HalboConfirmation
      isVisible={isVisible}
      subtitle="¿Estás seguro(a) de eliminar esta cita?"
      onCancel={close}
      onConfirm={close}
    />
  ),
  HalboModalError: (isVisible, close) => (
    <HalboModalError
      isVisible={isVisible}
      title="Halbo"
      subtitle="No se ha podido conectar con el servidor, revisa tu conexión a internet"
      buttonName="Aceptar"
      onButtonClick={close}
    />
  ),
  HalboPermision: (isVisible, close) => (
    <HalboPermision
      isVisible={isVisible}
      title="Halbo necesita acceso a tu ubicación"
      subtitle="Para mostrarte centrales médicas cerca de ti."
      onConfirm={close}
    />
  ),
  'HalboPermision: several': (isVisible, close) => (
    <HalboPermision
      isVisible={isVisible}
      title="Halbo necesita:"
      permissions={[
        { title: 'Acceso a tu cámara', subtitle: 'Para capturar y subir órdenes de laboratorio o recetas externas.' },
        { title: 'Acceso a tus archivos e imágenes', subtitle: 'Para la descarga de tus recetas y órdenes médicas.' },
      ]}
      onConfirm={close}
    />
  ),
  InternetStatus: (isVisible, close) => <InternetStatus isVisible={isVisible} setVisibleModalInternet={close} />,

  info: actions({ type: 'info', message: 'Tu orden ha sido registrada.<br/>Te avisaremos cuando esté lista.' }),
  'info: long': actions({ type: 'info', title: 'Preparación', message: long }),
  'info-MultiTherapies': actions({
    type: 'info-MultiTherapies',
    title: 'Tus terapias',
    messages: [
      { nombreDetalle: 'TERAPIA DE LENGUAJE', dataChooseHorary: { diaHora: 'Lun 12 mayo 10:30' } },
      { nombreDetalle: 'REHABILITACIÓN PULMONAR PEDIÁTRICA', dataChooseHorary: { diaHora: 'Mar 13 mayo 08:00' } },
      { nombreDetalle: 'MASOTERAPIA' },
    ],
  }),
  infoValidateField: actions({
    type: 'infoValidateField',
    subtitle: 'Revisa los datos de tu tarjeta',
    message: 'El código de seguridad tiene tres números.',
  }),
  'infoIcon: info': actions({ type: 'infoIcon', title: 'Pago en proceso', message: 'Puede tardar unos minutos.' }),
  'infoIcon: error, cancel': actions({
    type: 'infoIcon',
    typeIcon: 'error',
    message: 'No se pudo completar el pago.',
    nameButtom: 'Reintentar',
    hasCancelButton: true,
  }),
  previousPreparation: actions({
    type: 'previousPreparation',
    data: [
      { examenes: 'GLUCOSA, COLESTEROL TOTAL', preparacionPrevia: ['AYUNO DE 12 HORAS', 'NO FUMAR'] },
      { examenes: 'UROCULTIVO', preparacionPrevia: ['PRIMERA ORINA DE LA MAÑANA'] },
    ],
  }),
  'previousPreparation: empty': actions({ type: 'previousPreparation' }),
  detailsExam: actions({
    type: 'detailsExam',
    data: [
      { nombrePacienteOrden: 'ANA LUCÍA TORRES', examenes: [{ nombreExamen: 'GLUCOSA' }, { nombreExamen: 'UREA' }] },
      { nombrePacienteOrden: 'LUIS TORRES', examenes: [{ nombreExamen: 'BIOMETRÍA HEMÁTICA' }] },
    ],
  }),
  RequiredInputError: actions({
    type: 'RequiredInputError',
    messageError: [{ message: 'Selecciona una ciudad' }, { message: 'Adjunta la foto de tu orden' }],
  }),
  politics: actions({ type: 'politics' }),
  confirmedCiteWithoutBilling: actions({
    type: 'confirmedCiteWithoutBilling',
    title: 'Cita confirmada',
    message: 'Podrás ver tu factura más tarde.',
  }),
  loaderConvention: (isVisible, close) => (
    <>
      {actions({ type: 'loaderConvention' })(isVisible, close)}
      {isVisible && <Later then={close} />}
    </>
  ),
  convention: actions({
    type: 'convention',
    nameButtom: 'Cancelar',
    convention: agreements.map((nombreConvenio) => ({ nombreConvenio })),
  }),
  'convention: many': actions({
    type: 'convention',
    nameButtom: 'Cancelar',
    convention: Array.from({ length: 24 }, (_, place) => ({ nombreConvenio: `PLAN DE SALUD ${place + 1}` })),
  }),
  'convention: empty': actions({ type: 'convention', nameButtom: 'Cancelar', convention: null }),
  selectMethodBuy: actions({
    type: 'selectMethodBuy',
    nameButtom1: 'Pagar con tarjeta',
    nameButtom2: 'Enviar link de pago',
  }),
  permisions: actions({ type: 'permisions', message: 'Necesitamos tu ubicación para encontrar centrales cercanas.' }),
  'permisions: multiple': actions({
    type: 'permisions',
    title: 'Halbo necesita: ',
    multiple: true,
    message: [
      { title: 'Acceso a tu cámara', subtitle: 'Para capturar y subir órdenes de laboratorio.' },
      { title: 'Acceso a tus archivos', subtitle: 'Para la descarga de tus recetas y órdenes médicas.' },
    ],
  }),
  linkPay: actions({ type: 'linkPay' }),
  isBuyImportant: actions({ type: 'isBuyImportant' }),
  infoConventionValue2: actions({ type: 'infoConventionValue2', nameButtom1: 'Llamar' }),
  'infoConventionCiteDetailsValue: phone': actions({
    type: 'infoConventionCiteDetailsValue',
    nameButtom1: 'Llamar',
    dataInfo: insurer,
  }),
  'infoConventionCiteDetailsValue: edit, no phone': actions({
    type: 'infoConventionCiteDetailsValue',
    isEdit: true,
    dataInfo: { ...insurer, numeroContactCenter: '' },
  }),
  infoSpecialtyRequieresTreatment: actions({
    type: 'infoSpecialtyRequieresTreatment',
    dataInfo: 'Esta especialidad necesita una orden médica.',
  }),
  delete: actions({ type: 'delete', title: 'Eliminar orden', message: '¿Deseas eliminar esta orden?' }),
  isGoBackImportant: actions({ type: 'isGoBackImportant' }),
  isDateCiteQueals: actions({ type: 'isDateCiteQueals' }),
  infoDeleteTerapy: actions({ type: 'infoDeleteTerapy' }),
  infoConventionValue3: actions({ type: 'infoConventionValue3', nameButtom1: 'Llamar', dataInfo: insurer }),
  infoConventionValue: actions({ type: 'infoConventionValue', nameButtom1: 'Llamar', dataInfo: insurer }),
};

export const exhibits: { name: string; show: () => ReactNode }[] = [
  {
    name: 'showDangerMsg',
    show: () => (
      <HalboButton text="showDangerMsg" handleButtonClick={() => showDangerMsg('Debe seleccionar especialidad.')} />
    ),
  },
  {
    name: 'showSuccessMessage',
    show: () => <HalboButton text="showSuccessMessage" handleButtonClick={() => showSuccessMessage('Link copiado')} />,
  },
  ...Object.entries(dialogs).map(([name, dialog]) => ({ name, show: () => <Door name={name} dialog={dialog} /> })),
];
