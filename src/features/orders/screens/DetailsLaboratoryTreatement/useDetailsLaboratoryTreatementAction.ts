import { useState } from 'react';
import { capitalizeFirstWord } from '@/core/texts';
import { createPreTransaction, openPayment } from '@/features/payments';
import { useParamsGuard } from '@/session/useParamsGuard';
import { useTask } from '@/session/useTask';
import { reduxState } from '@/store/access';
import { showDangerMsg } from '@/ui/dialogs/flash';
import type { LaboratoryExam } from '../../data/records';
import { amountsOf, isPayable } from './exams';

export type DetailsLaboratoryTreatementProps = NonNullable<ReturnType<typeof useDetailsLaboratoryTreatementAction>>;

/** Null when no order with exams was chosen; the screen is then leaving. */
export function useDetailsLaboratoryTreatementAction() {
  const [{ treatmentSelect: line, convention }] = useState(() => reduxState.getState().payment);
  const order = line?.detalleLaboratorio;
  const exams: LaboratoryExam[] = order?.listaOrdenesDetalle ?? [];
  const [ticked, setTicked] = useState(() => exams.filter(isPayable));
  const task = useTask();
  useParamsGuard(exams.length > 0);
  if (!line || !order || !exams.length) return null;

  const amounts = amountsOf(order, ticked);
  const nombrePaciente = capitalizeFirstWord(line.nombrePaciente);

  const pay = async () => {
    const agreement = convention || null;
    const { codigoPreTransaccion } = await createPreTransaction({
      idPaciente: line.pacPacNumero,
      tipoServicio: 'ORDEN',
      codigoConvenio: agreement?.codigoConvenio || null,
      secuenciaAfiliado: agreement?.secuenciaAfiliado ?? null,
      listaOrdenes: ticked.map(({ numeroOrden, lineaDetalle, codigoEmpresa }) => ({
        numeroOrden,
        lineaDetalle,
        codigoEmpresa,
      })),
    });
    const { numeroIdentificacion, tipoIdentificacion } = line;
    openPayment(
      {
        codigoPreTransaccion,
        typeReserve: 'L',
        patient: { numeroIdentificacion, tipoIdentificacion, nombrePaciente, nombre: nombrePaciente },
        laboratoryOrder: { ...order, listaOrdenesDetalle: ticked },
      },
      { reset: true },
    );
  };

  return {
    order,
    exams,
    ticked,
    amounts,
    nombrePaciente,
    showsIva: !!line.montoIva,
    task,
    toggleExam: (exam: LaboratoryExam) =>
      setTicked((now) => (now.includes(exam) ? now.filter((one) => one !== exam) : [...now, exam])),
    handleLaboratoryTreatmentPayment: () =>
      amounts.total > 0 ? task.run(pay) : showDangerMsg('Debe agregar al menos 1 item'),
  };
}
