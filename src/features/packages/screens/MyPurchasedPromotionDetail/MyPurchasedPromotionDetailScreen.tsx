import { useNavigation } from '@react-navigation/native';
import { QueryStatus } from '@/session/QueryStatus';
import { useReservationsKey } from '@/session/reservations';
import { TaskStatus } from '@/session/TaskStatus';
import { useScreenTracking } from '@/session/tracking';
import { useParamsGuard } from '@/session/useParamsGuard';
import { useQuery } from '@/session/useQuery';
import { useDispatch, useSelector } from '@/store/hooks';
import { CODIGO_EMPRESA, getDetailsPackage, initiatePromotionServiceDetail } from '@/store/packages/actions';
import { selectMyPurchasedPromotionsState, selectPromotionSelected } from '@/store/packages/selectors';
import { request } from '@/store/request';
import { Page } from '@/ui/frames/Page';
import { SectionHead } from '@/ui/text/headings';
import type { PackageItem, PatientPackage } from '../../data/records';
import { MyPurchasedPromotionsCard } from '../../parts/MyPurchasedPromotionsCard';
import { required, useTrackingCode } from '../../requests';
import { usePackageBooking } from '../../usePackageBooking';
import { MyPromotionDetailCard } from './MyPromotionDetailCard';

export default function MyPurchasedPromotionDetailScreen() {
  useScreenTracking('Detalle promoción comprada');
  const packageItem = useSelector(selectPromotionSelected);
  useParamsGuard(!!packageItem);
  return packageItem && <MyPurchasedPromotionDetail packageItem={packageItem} />;
}

function MyPurchasedPromotionDetail({ packageItem }: { packageItem: PackageItem }) {
  const { secuenciaPaquetePaciente, esCaducada } = packageItem;
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const codigoRastreo = useTrackingCode();
  const packageType = useSelector((state) => selectMyPurchasedPromotionsState(state).selectedTab);
  const { task, book } = usePackageBooking(packageItem);
  const reservations = useReservationsKey();
  const query = useQuery([secuenciaPaquetePaciente, reservations], async () =>
    required(
      await request(getDetailsPackage({ codigoEmpresa: CODIGO_EMPRESA, secuenciaPaquetePaciente, codigoRastreo })),
    ),
  );

  const handleViewDetail = (group: PatientPackage) => {
    dispatch(initiatePromotionServiceDetail(group));
    navigation.navigate('MyPurchasedPromotionServiceDetail');
  };
  const section = (title: string, groups: PatientPackage[] | null | undefined, done: boolean) =>
    !!groups?.length && (
      <>
        <SectionHead title={title} />
        {groups.map((group) => (
          <MyPromotionDetailCard
            key={`${group.codigoPrestacion} ${group.nombreServicio}`}
            group={group}
            done={done}
            handleViewDetail={handleViewDetail}
            handleScheduleService={book}
          />
        ))}
      </>
    );

  return (
    <Page title="Promoción">
      <MyPurchasedPromotionsCard packageItem={packageItem} packageType={packageType} />
      <QueryStatus query={query} />
      {section(esCaducada ? 'Caducado' : 'Pendientes', query.data?.pendientes, false)}
      {section('Realizados', query.data?.realizados, true)}
      <TaskStatus task={task} />
    </Page>
  );
}
