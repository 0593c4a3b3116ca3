import { useNavigation } from '@react-navigation/native';
import { createPreTransaction, openPayment } from '@/features/payments';
import { useQuery } from '@/session/useQuery';
import { useTask } from '@/session/useTask';
import { useSelector } from '@/store/hooks';
import { CODIGO_EMPRESA, getDetailsPackage } from '@/store/packages/actions';
import { selectBuyPromotionsState } from '@/store/packages/selectors';
import { request } from '@/store/request';
import type { PackageItem } from '../../data/records';
import { required, useTrackingCode } from '../../requests';

export type BuyPromotionDetailProps = ReturnType<typeof useBuyPromotionDetailAction>;

export function useBuyPromotionDetailAction(packageItem: PackageItem) {
  const { codigoPaquete, idPaciente, nombrePaciente } = packageItem;
  const navigation = useNavigation();
  const codigoRastreo = useTrackingCode();
  const isSuggested = useSelector((state) => selectBuyPromotionsState(state).isSuggestedPromotion);
  const task = useTask();
  const query = useQuery([codigoPaquete], async () =>
    required(await request(getDetailsPackage({ codigoEmpresa: CODIGO_EMPRESA, codigoPaquete, codigoRastreo }))),
  );

  const choosePatient = () => navigation.navigate('ChoosePatient', { isPackage: true });
  const buy = () =>
    task.run(async () => {
      const { codigoPreTransaccion } = await createPreTransaction({
        idPaciente,
        tipoServicio: 'PAQUETE',
        codigoConvenio: null,
        secuenciaAfiliado: null,
        paquete: { codigoPaquete },
      });
      const patient = { nombre: nombrePaciente, nombrePaciente, numeroPaciente: idPaciente };
      openPayment({ codigoPreTransaccion, typeReserve: 'Pl', patient }, { reset: true });
    });

  return { packageItem, query, task, handleContinueButton: isSuggested ? buy : choosePatient };
}
