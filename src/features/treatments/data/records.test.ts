import {
  DtoToMyTreatmentDetailsByIdPayload,
  DtoToMyTreatmentDetailsByServicePayload,
  DtoToMyTreatmentServiceValuationPayload,
  DtoToMyTreatmentsPayload,
} from './records';

const answer = (data?: unknown) => ({ code: 200, success: true, message: 'ok', data });
const page = (item: object) => answer({ tienePermisoAdmin: true, cantidadItems: 1, items: [item] });
const detail = (fields: object) => answer({ pendientes: [], realizados: [], ...fields });

test('a list without data is empty, and not forbidden', () => {
  expect(DtoToMyTreatmentsPayload(answer(null)).data).toEqual({ tienePermisoAdmin: true, cantidadItems: 0, items: [] });
});

test('missing keys take their defaults, null stays null, and texts become numbers and booleans', () => {
  const line = { pacPacNumero: 7, idOrden: null, detallesServicios: [{ pacPacNumero: '7' }] };
  expect(
    DtoToMyTreatmentDetailsByIdPayload(detail({ codigoTratamiento: '57', pendientes: [line] })).data,
  ).toMatchObject({
    codigoTratamiento: 57,
    nombreEspecialidad: null,
    datosConvenio: { codigoConvenio: 0, esPlanStar: false },
    pendientes: [
      {
        pacPacNumero: '7',
        idOrden: null,
        numeroSesion: 0,
        cantidadMaximaAgenda: null,
        detallesServicios: [{ pacPacNumero: 7 }],
      },
    ],
  });
  const summary = page({ detallesTratamiento: [], nombreMedico: null, datosConvenio: { esPlanStar: 'TRUE' } });
  expect(DtoToMyTreatmentDetailsByServicePayload(summary).data.items).toMatchObject([
    { nombreEspecialidad: '', nombreMedico: null, datosConvenio: { esPlanStar: true } },
  ]);
});

test.each([
  ['a list entry that lacks keys', DtoToMyTreatmentsPayload, page({ codigoTratamiento: 1 })],
  ['a detail without its lines', DtoToMyTreatmentDetailsByIdPayload, detail({ pendientes: null })],
  [
    'a laboratory order without exams',
    DtoToMyTreatmentDetailsByIdPayload,
    detail({ pendientes: [{ detalleLaboratorio: {} }] }),
  ],
  ['a valuation that is null', DtoToMyTreatmentServiceValuationPayload, answer(null)],
])('%s is a failure', (_, read, body) => {
  expect(() => read(body)).toThrow('Opps..');
});
