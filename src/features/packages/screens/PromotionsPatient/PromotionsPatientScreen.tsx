import { useState } from 'react';
import { getFamily } from '@/features/family';
import type { Familiar } from '@/features/family/data/records';
import { NoFamily } from '@/features/family/parts/NoFamily';
import { PatientGrid } from '@/features/family/parts/PatientGrid';
import { createPreTransaction, openPayment } from '@/features/payments';
import { TaskStatus } from '@/session/TaskStatus';
import { useScreenTracking } from '@/session/tracking';
import { useQuery } from '@/session/useQuery';
import { useTask } from '@/session/useTask';
import { selectUserId } from '@/store/account/selectors';
import { useSelector } from '@/store/hooks';
import { selectBuyPromotionSelected } from '@/store/packages/selectors';
import { infoDialog } from '@/ui/dialogs/infoDialog';
import { Page } from '@/ui/frames/Page';

const title = 'Escoge el paciente';

/** Buys the selected package for one of the family. */
export default function PromotionsPatientScreen() {
  useScreenTracking('Escoge paciente');
  const codigoUsuario = useSelector(selectUserId);
  const [packageItem] = useState(useSelector(selectBuyPromotionSelected));
  const task = useTask();
  const query = useQuery([codigoUsuario], () => getFamily(codigoUsuario), { refetchOnFocus: true });

  const buy = (patient: Familiar) => {
    if (!packageItem) return;
    task.run(async () => {
      const { codigoPreTransaccion } = await createPreTransaction(
        {
          codigoConvenio: '',
          idPaciente: patient.numeroPaciente,
          paquete: { codigoPaquete: packageItem.codigoPaquete },
          secuenciaAfiliado: 0,
          tipoServicio: 'PAQUETE',
        },
        { direct: true },
      );
      openPayment({ codigoPreTransaccion, typeReserve: 'Pl', patient });
    });
  };

  if (query.data?.length === 0) {
    return (
      <Page title={title}>
        <NoFamily title="Lo sentimos en este momento no existen citas disponibles" />
      </Page>
    );
  }
  return (
    <>
      <PatientGrid title={title} people={query.data ?? []} query={query} onChoose={buy} />
      <TaskStatus task={task} dialog={infoDialog} />
    </>
  );
}
