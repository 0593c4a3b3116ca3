import * as v from 'valibot';
import { HttpClient } from '@/core/http';
import { query, type Value } from '@/core/query';
import { envelope, reader } from '@/core/schema';
import { DtoToComptaibleTreatmentPayload } from './records';

// Two questions that every booking asks of treatments and appointments. They can go when those features have landed.

const http = new HttpClient();

export const myTreatments = {
  invokeMyTreatmentCompatibleTreatment: async (...values: Value[]) => {
    const names =
      'codigoEmpresa idPaciente codigoPrestacion codigoServicio codigoConvenio idPacienteFiltrar esOdonto codigoRastreo tipoFlujo';
    const args = query(Object.fromEntries(names.split(' ').map((name, place) => [name, values[place]])));
    return DtoToComptaibleTreatmentPayload(await http.get(`tratamientos/obtener_tratamiento_compatible?${args}`, true));
  },
};

const DtoToValidationConventionPayload = reader(envelope(v.object({ requiereControlEmbarazo: v.boolean() })));
export const myAppointments = {
  invokePostValidationConvention: async (args: object, codigoRastreo: string) =>
    DtoToValidationConventionPayload(await http.post(`comercial/validacionConvenio?${query({ codigoRastreo })}`, args)),
};

export const services = { myTreatmentsInService: () => myTreatments, myAppointmentsService: () => myAppointments };
