import { HttpClient } from '@/core/http';
import { query, type Value } from '@/core/query';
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

export const services = { myTreatmentsInService: () => myTreatments };
