import type { Convention } from '@/features/booking/data/records';
import { createPreTransaction } from '@/features/payments';
import { termsOf } from './terms';

/** The code under which reserved appointments are paid. */
export const preTransactionOf = async (idPaciente: string, convention: Convention | null, codes: (number | null)[]) => {
  const { codigoConvenio, secuenciaAfiliado } = termsOf(convention);
  const { codigoPreTransaccion } = await createPreTransaction({
    // A notification need not number its patient. The servers know whose the reservations are.
    idPaciente: idPaciente || null,
    tipoServicio: 'CITA',
    codigoConvenio,
    secuenciaAfiliado,
    listaCitas: codes.map((codigoReserva) => ({ codigoReserva })),
  });
  return codigoPreTransaccion;
};
