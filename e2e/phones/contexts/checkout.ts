import { today, writeDay } from '@/core/dates';
import { chooseWithoutForm, startBooking } from '@/features/booking';
import type { Contexts } from '../context';

const ana = { numeroIdentificacion: '0900000001', tipoIdentificacion: 2, numeroPaciente: '1001' };
const therapy = { codigoEspecialidad: 9, codigoServicio: 10, codigoPrestacion: 1009 };
const tomorrow = today().add(1, 'day');
const idIntervalos = `109/${tomorrow.format('YYYY-MM-DD')}/420/450`;

export const contexts: Contexts = {
  CheckYourData: () => {
    startBooking({ kind: 'new', patient: ana });
    chooseWithoutForm({ specialty: therapy });
    return {
      paramsUno: { ...therapy, idIntervalos, esOnline: 'N' },
      paramsDos: {
        nameSpecialty: 'TERAPIA FÍSICA',
        nameBranch: 'HALBO MALECÓN',
        newDateFormatSelected: writeDay(tomorrow),
      },
    };
  },
  CheckYourDataList: () => {
    const dataChooseHorary = { idIntervalos, fechaSeleccionada: writeDay(tomorrow), initHour: '07:00' };
    const therapies = [{ nombreDetalle: 'TERAPIA 1', dataChooseHorary, estadoValidacionReserva: 'Caducado' }];
    startBooking({ kind: 'therapies', line: { ...ana, ...therapy }, therapies });
    chooseWithoutForm({ specialty: therapy });
    return undefined;
  },
};
