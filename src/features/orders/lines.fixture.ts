import * as v from 'valibot';
import { DetallesTratamientoSchema, type OrderTreatment } from './data/records';

export type LineFields = Partial<v.InferInput<typeof DetallesTratamientoSchema>>;

/** A valid, unpaid line that waits to be booked, with the given fields over it. */
export const orderLine = (fields: LineFields = {}) =>
  v.parse(DetallesTratamientoSchema, {
    codigoTratamiento: 701,
    codigoEmpresa: 1,
    secuenciaAtencion: 55,
    lineaDetalleTratamiento: 4,
    idOrden: 70104,
    lineaDetalleOrden: 2,
    nombreServicio: 'ECOGRAFÍA',
    tipoServicio: 'IMAGENES',
    tipoAgenda: 'IMAGENES',
    estado: 'PENDIENTE_AGENDAR',
    fechaCaducidad: '01/03/2030',
    esPagada: 'N',
    habilitaBotonAgendar: 'S',
    esAgendable: 'S',
    permiteReserva: 'S',
    permitePago: 'S',
    ...fields,
  });

export const orderTreatment = (fields: object = {}) => ({ datosConvenio: null, ...fields }) as OrderTreatment;
