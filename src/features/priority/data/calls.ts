import { dataOf } from '@/core/answer';
import { getAvailableDateMedic, getHoraryMedic } from '@/core/calls';
import { post } from '@/core/endpoint';
import { canalOrigen } from '@/core/http';
import { dataOfReply, lenientReader, list, neededText, newCode, object, text } from '@/core/schema';
import { SlotSchema } from './records';

/** Who is to be seen, where and for what. */
export type Visit = {
  numeroIdentificacion: string;
  tipoIdentificacion: number;
  idPaciente: string;
  codigoEmpresa: number;
  codigoSucursal?: number | null;
  codigoEspecialidad?: number;
  codigoServicio?: number;
  codigoPrestacion?: number;
  codigoRastreo: string | null;
};

const inPerson = { online: 'N', codigoEmpresa: 1 };

export const getDatePriority = async (visit: Visit) =>
  dataOfReply(list(neededText), await getAvailableDateMedic({ ...visit, ...inPerson })) ?? [];

export const getDataHoraryPriority = async (visit: Visit, day: string) => {
  const reply = await getHoraryMedic({
    ...visit,
    ...inPerson,
    idMedico: 0,
    fechaSeleccionada: day,
    fechaSeleccionadaFin: day,
    filtroIntervalos: 'SOLO_DISPONIBLES',
    incluirResumenDiasHorarios: false,
    aplicaNuevoControl: true,
  });
  return dataOfReply(list(SlotSchema), reply) ?? [];
};

const postAdmission = post(
  'agenda/reservar',
  'aplicaNuevoControl==true codigoRastreo',
  lenientReader(object({ codigoReserva: newCode, mensaje: text })),
  { device: true },
);

export const reserveAdmission = async (visit: Visit, idIntervalos: string) => {
  const body = {
    numeroIdentificacion: visit.numeroIdentificacion,
    tipoIdentificacion: visit.tipoIdentificacion,
    idIntervalos,
    codigoEmpresa: visit.codigoEmpresa,
    codigoSucursal: visit.codigoSucursal,
    codigoEspecialidad: visit.codigoEspecialidad,
    codigoPrestacion: visit.codigoPrestacion,
    usuarioLogin: visit.numeroIdentificacion,
    esOnline: 'N',
    origen: '1',
    motivoConsulta: '',
    codigoServicio: visit.codigoServicio,
    porcentajeDescuento: 0,
    permitePago: 'S',
    valorizacion: 0,
    aplicaProntoPago: 'N',
    secuenciaAfiliado: null,
    tipoProcesoKYU: 'INGRESO',
    aplicaNuevoControl: true,
    canalOrigen,
  };
  return dataOf(await postAdmission(body, visit));
};
