import { startBooking } from '@/features/booking';
import { reduxState } from '@/store/access';
import { selectHimself } from '@/store/family/selectors';
import {
  getDetailsPackage,
  getPackages,
  initiateBuyPromotionDetail,
  initiateMyPromotionDetail,
  initiatePromotionServiceDetail,
} from '@/store/packages/actions';
import { request } from '@/store/request';
import type { Contexts } from '../context';

/** A package of Ana's with its first pending group, which holds a booked and a free item. */
const selectPackage = async () => {
  const secuenciaPaquetePaciente = 802;
  const { data } = await request(
    getPackages({ codigoEmpresa: 1, tipoFiltro: 'ASIGNADO', idPaciente: 1001 }, 'PURCHASED'),
  );
  const purchase = data!.items.find((one) => one.secuenciaPaquetePaciente === secuenciaPaquetePaciente)!;
  const detail = await request(getDetailsPackage({ codigoEmpresa: 1, secuenciaPaquetePaciente }));
  const group = detail!.pendientes![0]!;
  reduxState.dispatch(initiateBuyPromotionDetail({ ...purchase, porcentajeDescuento: 10 }, false));
  reduxState.dispatch(initiateMyPromotionDetail(purchase));
  reduxState.dispatch(initiatePromotionServiceDetail(group));
  return { purchase, group, laboratory: detail!.realizados![0]! };
};
const withPackage = async () => void (await selectPackage());

export const contexts: Contexts = {
  BuyPromotionDetail: withPackage,
  PromotionsPatient: withPackage,
  MyPurchasedPromotionDetail: withPackage,
  MyPurchasedPromotionServiceDetail: withPackage,
  PromotionPreviousPreparation: async () =>
    void reduxState.dispatch(initiatePromotionServiceDetail((await selectPackage()).laboratory)),
  PromotionAppointmentData: async () => {
    const { purchase, group } = await selectPackage();
    startBooking({ kind: 'package', patient: selectHimself(reduxState.getState()), purchase, group, item: null });
    return undefined;
  },
};
