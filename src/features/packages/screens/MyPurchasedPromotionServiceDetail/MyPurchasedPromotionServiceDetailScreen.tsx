import { useNavigation } from '@react-navigation/native';
import { useLeaveAfterReserving } from '@/session/reservations';
import { TaskStatus } from '@/session/TaskStatus';
import { useScreenTracking } from '@/session/tracking';
import { useParamsGuard } from '@/session/useParamsGuard';
import { useSelector } from '@/store/hooks';
import { selectDetailPromotionSelected, selectPromotionSelected } from '@/store/packages/selectors';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { Page } from '@/ui/frames/Page';
import { List } from '@/ui/lists/List';
import type { PackageItem, PatientPackage } from '../../data/records';
import { offersPreparation } from '../../services';
import { usePackageBooking } from '../../usePackageBooking';
import { MyPromotionServiceDetailCard } from './MyPromotionServiceDetailCard';

export default function MyPurchasedPromotionServiceDetailScreen() {
  useScreenTracking('Detalle prestación promoción comprada');
  const packageItem = useSelector(selectPromotionSelected);
  const group = useSelector(selectDetailPromotionSelected);
  useParamsGuard(!!packageItem && !!group);
  return packageItem && group && <MyPurchasedPromotionServiceDetail packageItem={packageItem} group={group} />;
}

function MyPurchasedPromotionServiceDetail({
  packageItem,
  group,
}: {
  packageItem: PackageItem;
  group: PatientPackage;
}) {
  const { task, book } = usePackageBooking(packageItem);
  useLeaveAfterReserving();
  return (
    <Page title="Detalle" scroll={false} footer={<Buttons group={group} />}>
      <List
        items={group.detalles ?? []}
        keyOf={(_, index) => index}
        renderItem={(item) => (
          <MyPromotionServiceDetailCard
            group={group}
            item={item}
            patientName={packageItem.nombrePaciente}
            onBook={() => book(group, item)}
          />
        )}
      />
      <TaskStatus task={task} />
    </Page>
  );
}

function Buttons({ group }: { group: PatientPackage }) {
  const navigation = useNavigation();
  const handleExitScreen = () => navigation.navigate('MyPurchasedPromotionDetail');
  const handleResultsHomeScreen = () => navigation.navigate('ResultExams');
  const navigateToPreviousPreparation = () => navigation.navigate('PromotionPreviousPreparation');
  if (group.verResultados) {
    return (
      <>
        <HalboButton text="Ver resultados" handleButtonClick={handleResultsHomeScreen} />
        <HalboButton text="Salir" buttonType={HalboButtonType.SECONDARY} handleButtonClick={handleExitScreen} />
      </>
    );
  }
  return offersPreparation(group) ? (
    <HalboButton text="Ver información" handleButtonClick={navigateToPreviousPreparation} />
  ) : (
    <HalboButton text="Salir" handleButtonClick={handleExitScreen} />
  );
}
