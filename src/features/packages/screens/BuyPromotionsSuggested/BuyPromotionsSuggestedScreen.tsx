import { PatientFilterBar } from '@/features/family/parts/PatientFilterBar';
import { withOwnFilter } from '@/features/family/parts/withOwnFilter';
import { QueryStatus } from '@/session/QueryStatus';
import { useScreenTracking } from '@/session/tracking';
import { useQuery } from '@/session/useQuery';
import { getSuggestedPackages } from '@/store/packages/actions';
import { request } from '@/store/request';
import { Page } from '@/ui/frames/Page';
import { List } from '@/ui/lists/List';
import { EmptyPurchasedPromotions } from '../../parts/EmptyPurchasedPromotions';
import { SuggestedPromotionCard } from '../../parts/SuggestedPromotionCard';
import { noPackages, required, useListParams, usePatientFilter } from '../../requests';
import { useOpenOffer } from '../../useOpenOffer';

function BuyPromotionsSuggestedScreen() {
  useScreenTracking('Promociones sugeridas');
  const handleSeePromotion = useOpenOffer();
  const params = useListParams();
  const { idPacienteFiltrar, isNoPatient } = usePatientFilter();
  const query = useQuery([idPacienteFiltrar, isNoPatient], async () => {
    if (isNoPatient) return noPackages;
    return required(
      await request(
        getSuggestedPackages({
          ...params,
          tipoFiltro: 'SUGERIDOS',
          page: 1,
          perPage: 5,
          estaPagado: false,
          idPacienteFiltrar,
        }),
      ),
    );
  });

  return (
    <Page title="Promociones sugeridas" scroll={false}>
      <PatientFilterBar screen="BuyPromotionsSuggested" />
      <List
        items={query.data?.items}
        keyOf={(_, index) => index}
        renderItem={(item) => <SuggestedPromotionCard packageItem={item} handleSeePromotion={handleSeePromotion} />}
        empty={
          <EmptyPurchasedPromotions
            tienePermisoAdmin={!!query.data?.tienePermisoAdmin}
            title="No tienes promociones sugeridas"
          />
        }
        footer={<QueryStatus query={query} />}
        onRefresh={query.refresh}
        refreshing={query.refreshing}
      />
    </Page>
  );
}
export default withOwnFilter(BuyPromotionsSuggestedScreen);
