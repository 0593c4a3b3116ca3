import { PatientFilterBar } from '@/features/family/parts/PatientFilterBar';
import { QueryStatus } from '@/session/QueryStatus';
import { TaskStatus } from '@/session/TaskStatus';
import type { PackageType } from '@/store/packages/actions';
import { CardButton } from '@/ui/buttons/CardButton';
import { Page } from '@/ui/frames/Page';
import { List } from '@/ui/lists/List';
import { Tabs } from '@/ui/lists/Tabs';
import type { PackageItem } from '../../data/records';
import { EmptyPurchasedPromotions } from '../../parts/EmptyPurchasedPromotions';
import { MyPurchasedPromotionsCard } from '../../parts/MyPurchasedPromotionsCard';
import { listNames, type MyPurchasedPromotionsProps } from './useMyPurchasedPromotionsAction';

const tabs = [
  { key: 'PURCHASED', title: 'Compradas', icon: 'PurchasedPromotionOn' },
  { key: 'COMPLETED', title: 'Realizadas', icon: 'CompletedPromotionOn' },
  { key: 'ARCHIVED', title: 'Archivadas', icon: 'ArchivedPromotionOn' },
] as const;

export const MyPurchasedPromotions = (props: MyPurchasedPromotionsProps) => (
  <Page title="Mis promociones" scroll={false}>
    <Tabs<PackageType>
      tabs={tabs}
      selected={props.selectedTab}
      onSelect={props.handleSelectedPackageType}
      belowBar={<PatientFilterBar screen="MyPurchasedPromotions" />}
      renderPage={(packageType) => <Packages {...props} packageType={packageType} />}
    />
    <TaskStatus task={props.task} />
  </Page>
);

function Packages({
  packageType,
  lists,
  handleSeePromotion,
  handleArchivePromotion,
}: MyPurchasedPromotionsProps & { packageType: PackageType }) {
  const query = lists[packageType];
  const buttons = (item: PackageItem) => {
    const open = () => handleSeePromotion(item, packageType);
    return packageType === 'PURCHASED' && item.esCaducada ? (
      <>
        <CardButton kind="link" text="Ver detalle" onPress={open} />
        <CardButton text="Archivar" onPress={() => handleArchivePromotion(item, 'ARCHIVE')} />
      </>
    ) : (
      <>
        {packageType === 'ARCHIVED' && (
          <CardButton kind="link" text="Desarchivar" onPress={() => handleArchivePromotion(item, 'UNARCHIVE')} />
        )}
        <CardButton text="Ver promoción" onPress={open} />
      </>
    );
  };
  return (
    <List
      items={query.data?.items}
      keyOf={(_, index) => index}
      renderItem={(item) => (
        <MyPurchasedPromotionsCard packageItem={item} packageType={packageType}>
          {buttons(item)}
        </MyPurchasedPromotionsCard>
      )}
      empty={
        <EmptyPurchasedPromotions
          tienePermisoAdmin={!!query.data?.tienePermisoAdmin}
          title={`No tienes promociones ${listNames[packageType]}`}
        />
      }
      footer={<QueryStatus query={query} />}
      onRefresh={query.refresh}
      refreshing={query.refreshing}
    />
  );
}
