import { withOwnFilter } from '@/features/family/parts/withOwnFilter';
import { askDone, openDocument } from '@/features/orders';
import { OrderList } from '@/features/orders/parts/OrderList';
import type { OrderListSettings } from '@/features/orders/parts/settings';
import { navigation } from '@/session/navigation';
import { reduxState } from '@/store/access';
import { MedicalRecipeAppointment } from '@/store/prescriptions/list';
import { boughtView, type PrescriptionAction, pendingView } from './prescriptionViews';

const settings: OrderListSettings<PrescriptionAction> = {
  route: 'MedicalRecipe',
  list: MedicalRecipeAppointment,
  title: 'Receta Médica',
  completedTitle: 'Compradas',
  pullToRefresh: true,
  refetchFilteredOnFocus: true,
  empty: (tab) => ({
    drawing: 'NoRecipe',
    title: 'No tienes recetas médicas',
    text:
      tab === 'PENDING'
        ? 'En esta sección podrás revisar tus recetas médicas'
        : 'En esta sección podrás revisar tus recetas médicas realizadas',
  }),
  viewOf: (line, tab) => (tab === 'PENDING' ? pendingView(line) : boughtView(line)),
  actions: {
    document: openDocument,
    askBought: askDone('¿Compraste esta receta en otra farmacia distinta a la de Halbo y/o tomaste el medicamento?'),
    requestDelivery: (line) => navigation.navigate('PharmacyTreatement', { numeroPaciente: line.pacPacNumero }),
    see: (line) => {
      reduxState.dispatch(MedicalRecipeAppointment.updateSelectedDetailTreatment(line));
      navigation.navigate('DescripcionMedicalRecipe');
    },
  },
};

function MedicalRecipeScreen() {
  return <OrderList settings={settings} />;
}
export default withOwnFilter(MedicalRecipeScreen);
