import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { leaveBooking } from '@/features/booking';
import { PatientFilterBar } from '@/features/family/parts/PatientFilterBar';
import { withOwnFilter } from '@/features/family/parts/withOwnFilter';
import { saveTipoFlujo } from '@/store/account/actions';
import { type AppointmentsTab, updateSelectedTab } from '@/store/appointments/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { Page } from '@/ui/frames/Page';
import { Tabs } from '@/ui/lists/Tabs';
import { HistoryPage } from './HistoryPage';
import { UpcomingPage } from './UpcomingPage';

const tabs: { key: AppointmentsTab; title: string }[] = [
  { key: 'UPCOMING', title: 'Próximas' },
  { key: 'HISTORY', title: 'Historial' },
];
const flows = { UPCOMING: 'reagendar/proximas_citas', HISTORY: 'agenda/historial' };

/** Whoever opens it chooses the tab first, with `initiateMyAppointments`. */
function MyAppointmentsScreen() {
  const dispatch = useDispatch();
  const selected = useSelector((state) => state.myAppointments.selectedTab);
  useFocusEffect(useCallback(() => leaveBooking(), []));

  const select = (tab: AppointmentsTab) => {
    dispatch(saveTipoFlujo(flows[tab]));
    dispatch(updateSelectedTab(tab));
  };
  return (
    <Page title="Mis citas" scroll={false}>
      <Tabs
        tabs={tabs}
        selected={selected}
        onSelect={select}
        belowBar={<PatientFilterBar screen="MyAppointments" />}
        renderPage={(tab) => (tab === 'UPCOMING' ? <UpcomingPage /> : <HistoryPage />)}
      />
    </Page>
  );
}
export default withOwnFilter(MyAppointmentsScreen);
