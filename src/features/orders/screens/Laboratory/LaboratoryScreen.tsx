import { choosePatient } from '@/features/family';
import { withOwnFilter } from '@/features/family/parts/withOwnFilter';
import { navigation } from '@/session/navigation';
import { reduxState } from '@/store/access';
import { Laboratory } from '@/store/orders/lists';
import { saveTreatment } from '@/store/payments/actions';
import type { OrderLine, OrderTreatment } from '../../data/records';
import { askConsultationDone, contactMessage, openDocument } from '../../lineActions';
import { completedView, type LaboratoryAction, laboratoryView } from '../../lineViews';
import { OrderList } from '../../parts/OrderList';
import type { OrderListSettings } from '../../parts/settings';
import type { LineTools } from '../../parts/useLineTools';

const explain = (line: OrderLine, tools: LineTools) => {
  const text = line.mensaje ?? '';
  if (line.esPagada === 'S') return tools.show({ title: 'Información', text, confirmText: 'Aceptar' });
  tools.show(line.tipoCard === 'LAB' ? contactMessage(line, text) : contactMessage(line));
};

const navigateToDetailsLaboratory = (line: OrderLine, tools: LineTools, { datosConvenio }: OrderTreatment) => {
  if (line.permitePago !== 'S') return explain(line, tools);
  choosePatient({
    numeroIdentificacion: line.numeroIdentificacion ?? '',
    tipoIdentificacion: line.tipoIdentificacion ?? 0,
    numeroPaciente: String(line.pacPacNumero ?? ''),
    nombrePaciente: line.nombrePaciente,
  });
  reduxState.dispatch(saveTreatment(line, datosConvenio));
  navigation.navigate('DetailsLaboratoryTreatement');
};

const settings: OrderListSettings<LaboratoryAction> = {
  route: 'Laboratory',
  list: Laboratory,
  title: 'Laboratorio',
  completedTitle: 'Realizados',
  pullToRefresh: false,
  empty: (tab) =>
    tab === 'PENDING'
      ? {
          drawing: 'EmptyLab',
          title: 'No tienes órdenes de laboratorio',
          text: 'En esta sección podrás revisar tus órdenes de laboratorio',
        }
      : {
          drawing: 'EmptyLab',
          title: 'No tienes órdenes de laboratorio realizadas',
          text: 'En esta sección podrás revisar tus órdenes de laboratorio realizadas',
        },
  viewOf: (line, tab, treatment) => (tab === 'PENDING' ? laboratoryView(line, treatment) : completedView(line)),
  actions: {
    document: openDocument,
    askDone: askConsultationDone,
    requestVisit: (line) => navigation.navigate('LaboratoryTreatement', { numeroPaciente: line.pacPacNumero }),
    explain,
    pay: navigateToDetailsLaboratory,
  },
};

function LaboratoryScreen() {
  return <OrderList settings={settings} />;
}
export default withOwnFilter(LaboratoryScreen);
