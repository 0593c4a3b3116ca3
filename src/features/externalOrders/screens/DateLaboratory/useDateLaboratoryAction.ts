import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { dataOf } from '@/core/answer';
import { today, writeDay } from '@/core/dates';
import { onAppReturn } from '@/session/onAppReturn';
import { useQuery } from '@/session/useQuery';
import { getAvailabilityDateLaboratoryNew, getPreviousPreparationNew } from '../../data/calls';
import type { VisitParams, VisitSlot } from '../../data/records';
import { bookableDays } from './calendar';

export type DateLaboratoryProps = ReturnType<typeof useDateLaboratoryAction>;

export function useDateLaboratoryAction(visit: VisitParams) {
  const navigation = useNavigation();
  const { paramsUserSQL, dataLaboratory: order, codeZone } = visit;
  const { codigoSolicitud } = order;
  const [range, setRange] = useState(() => bookableDays(today()));
  const [chosen, setDay] = useState(range.first);
  const day = chosen.isBefore(range.first) ? range.first : chosen;
  useEffect(() => onAppReturn(() => setRange(bookableDays(today()))), []);

  const fecha = writeDay(day);
  const slots = useQuery(
    [codigoSolicitud, fecha],
    async () => {
      const { latitud, longitud } = paramsUserSQL;
      const query = { latitud, longitud, codigoSolicitud, fecha, codigoZona: codeZone };
      return dataOf(await getAvailabilityDateLaboratoryNew(query))?.[0]?.horario ?? [];
    },
    { refetchOnFocus: true },
  );
  const preparations = useQuery([codigoSolicitud], async () =>
    dataOf(await getPreviousPreparationNew({ codigoSolicitud })),
  );

  return {
    order,
    range,
    day,
    setDay,
    slots,
    preparations,
    close: () => navigation.goBack(),
    selectedHorary: (slot: VisitSlot) =>
      navigation.navigate('ConfirmedExternalOrdenScreen', {
        ...visit,
        horary: slot.rangoAtencion,
        dateSelected: day.format('YYYY-MM-DD'),
        dataDisponibilidad: slot,
      }),
  };
}
