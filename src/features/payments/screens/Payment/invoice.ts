import { validateEmail, validateIdentification, validateRUC } from '@/core/checks';
import { canalOrigen } from '@/core/http';
import { Constant } from '@/core/settings';
import { capitalizeFirstWord } from '@/core/texts';
import type { DataBilling, DataPacient } from '@/store/payments/actions';
import { failed } from '@/ui/inputs/checks';
import type { BillingPerson, PatientExams, ServiceDetail, VirtualTransactionBody } from '../../data/records';

export const identityCard = '2';
export const taxpayer = '1';
const passport = 3;

export type InvoiceForm = ReturnType<typeof prefill>;

export const prefill = (person: BillingPerson | null) => {
  const type = person?.codigoTipoIdentificacion ?? identityCard;
  return {
    // An invoice takes no passport.
    documentType: type === passport ? identityCard : String(type),
    identification: (type !== passport && person?.codigoUsuario) || '',
    firstName: person?.primerNombre ?? '',
    firstSurname: person?.primerApellido ?? '',
    secondSurname: person?.segundoApellido ?? '',
    nameRuc: '',
    direction: person?.direccion ?? '',
    phone: person?.telefonoCelular ?? '',
    email: person?.email ?? '',
  };
};

type Conditions = { acceptTermine: boolean; isAcceptedPolitics: boolean; total: number | null | undefined };

/** Everything that keeps the form from being sent, in the order in which it is listed. */
export const problemsOf = (form: InvoiceForm, { acceptTermine, isAcceptedPolitics, total }: Conditions) => {
  const blank = (field: keyof InvoiceForm) => !form[field].trim();
  const person = form.documentType === identityCard;
  const company = form.documentType === taxpayer;
  const policy = isAcceptedPolitics ? '' : ' y Política de protección de datos personales';
  return failed<keyof InvoiceForm | 'terms'>([
    ['identification', blank('identification') && 'Campo identificación es requerido'],
    ['documentType', blank('documentType') && 'Campo tipo de identificación es requerido'],
    ['identification', person && !blank('identification') && validateIdentification(form.identification)],
    ['identification', company && !blank('identification') && validateRUC(form.identification)],
    ['firstName', person && blank('firstName') && 'Campo primer nombre es requerido'],
    ['firstSurname', person && blank('firstSurname') && 'Campo primer apellido es requerido'],
    ['secondSurname', person && blank('secondSurname') && 'Campo segundo apellido es requerido'],
    ['nameRuc', company && blank('nameRuc') && 'Campo razón social es requerido'],
    ['email', blank('email') ? 'Campo email es requerido' : validateEmail(form.email.trim())],
    ['direction', blank('direction') && 'Campo dirección es requerido'],
    ['phone', blank('phone') && 'Campo télefono es requerido'],
    ['phone', !!form.phone && form.phone.length < 10 && 'Campo télefono debe tener 10 digitos'],
    ['terms', !acceptTermine && `Debes aceptar los Términos y condiciones${policy}`],
    [null, !total && 'Campo precio es requerido'],
  ]);
};

const fullName = (form: InvoiceForm) => `${form.firstName} ${form.firstSurname} ${form.secondSurname}`;

export const transactionBody = (form: InvoiceForm, user: string, nuvei: boolean): VirtualTransactionBody => ({
  codigoUsuario: user,
  codigoTipoIdentificacion: form.documentType,
  numeroIdentificacion: form.identification,
  nombreFactura: form.documentType === taxpayer ? form.nameRuc : fullName(form),
  primerNombre: form.firstName,
  primerApellido: form.firstSurname,
  segundoApellido: form.secondSurname,
  direccionFactura: form.direction,
  telefonoFactura: form.phone,
  emailFactura: form.email,
  modeloDispositivo: null,
  versionSO: Constant.appVersion,
  plataformaOrigen: Constant.platform.toUpperCase(),
  tipoBoton: nuvei ? 'NUVEI' : 'KUSHKI',
  canalOrigenDigital: canalOrigen,
});

export const summaryOf = (form: InvoiceForm): DataBilling => ({
  name: fullName(form),
  email: form.email,
  ci: form.identification,
  documentType: form.documentType,
  numeroIdentificacion: form.identification,
});

/** The exams of a laboratory checkout by patient. An outside order may be for several, and its lines don't say whose they are. */
export const examsOf = (
  { detalleOrdenes, detallePacientes }: ServiceDetail,
  patient: DataPacient | null,
  isExternalOrder: boolean,
): PatientExams[] => {
  if (!detalleOrdenes?.length || (isExternalOrder && detallePacientes?.length)) return detallePacientes ?? [];
  return [
    {
      nombrePaciente: capitalizeFirstWord(detallePacientes?.[0]?.nombrePaciente ?? patient?.nombrePaciente),
      idPaciente: Number(patient?.numeroPaciente) || null,
      detalleExamenes: detalleOrdenes.map((line) => ({ ...line, nombreExamen: line.nombrePrestacion })),
    },
  ];
};
