import * as v from 'valibot';
import { GetBillingDataSchema, ServiceDetailDataSchema } from '../../data/records';
import { examsOf, type InvoiceForm, prefill, problemsOf } from './invoice';

const formOf = (datosFactura: object) => prefill(v.parse(GetBillingDataSchema, { datosFactura }).datosFactura);
const valid = formOf({
  codigoUsuario: '0900000001',
  primerNombre: 'Ana',
  primerApellido: 'Ruiz',
  segundoApellido: 'Mora',
  direccion: 'Malecón 1',
  telefonoCelular: '0990000001',
  email: 'ana@example.com',
});
const conditions = { acceptTermine: true, isAcceptedPolitics: true, total: 10 };

test.each([
  [3, '2', ''],
  [1, '1', 'X1'],
  [null, '2', 'X1'],
])('a holder with document type %s is prefilled as type %s, number "%s"', (type, documentType, identification) => {
  expect(formOf({ codigoTipoIdentificacion: type, codigoUsuario: 'X1' })).toMatchObject({
    documentType,
    identification,
  });
});

test.each<[Partial<InvoiceForm>, Partial<typeof conditions>, string[]]>([
  [{ email: ' ana@example.com ' }, {}, []],
  [{ identification: '0900000002' }, {}, ['La cédula ingresada no es correcta']],
  [{ documentType: '1', identification: '0900000001001', firstName: '' }, {}, ['Campo razón social es requerido']],
  [{ documentType: '1', nameRuc: 'Ruiz S.A.' }, {}, ['Este RUC tiene menos de 13 dígitos']],
  [{ phone: '  ' }, {}, ['Campo télefono es requerido', 'Campo télefono debe tener 10 digitos']],
  [{ secondSurname: ' ', email: 'ana' }, {}, ['Campo segundo apellido es requerido', 'Campo email no válido']],
  [{}, { acceptTermine: false, total: 0 }, ['Debes aceptar los Términos y condiciones', 'Campo precio es requerido']],
])('the form with %j and %j lists %j', (fields, others, problems) => {
  expect(problemsOf({ ...valid, ...fields }, { ...conditions, ...others }).map(([, message]) => message)).toEqual(
    problems,
  );
});

test('exams come from the order lines, or from the patients when there are none', () => {
  const names = (detail: object, isExternalOrder = false) =>
    examsOf(v.parse(ServiceDetailDataSchema, detail), { nombrePaciente: 'LUIS PAZ' }, isExternalOrder).map((group) => [
      group.nombrePaciente,
      group.detalleExamenes?.map((line) => line.nombreExamen),
    ]);
  const lines = { detalleOrdenes: [{ nombrePrestacion: 'UREA' }] };
  const groups = { detallePacientes: [{ nombrePaciente: 'Eva', detalleExamenes: [{ nombreExamen: 'TSH' }] }] };
  expect(names(lines)).toEqual([['Luis Paz', ['UREA']]]);
  expect(names(groups)).toEqual([['Eva', ['TSH']]]);
  expect(names({ ...lines, ...groups }, true)).toEqual([['Eva', ['TSH']]]);
});
