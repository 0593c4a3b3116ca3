import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useFilteredPatient } from '@/features/family';
import { PatientFilterBar } from '@/features/family/parts/PatientFilterBar';
import { useReservationsKey } from '@/session/reservations';
import { saveTipoFlujo } from '@/store/account/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { Page } from '@/ui/frames/Page';
import { Tabs } from '@/ui/lists/Tabs';
import { OrderTab } from './OrderTab';
import type { OrderListSettings } from './settings';
import { useLineTools } from './useLineTools';

/** The orders of one kind of service, pending and done, for the patient and the days of the filter. */
export function OrderList<Action extends string>({ settings }: { settings: OrderListSettings<Action> }) {
  const { route, list, title, completedTitle, flow } = settings;
  const focused = useIsFocused();
  const dispatch = useDispatch();
  const selectedTab = useSelector((state) => list.select(state).selectedTab);
  const { numeroIdentificacion, desde, hasta } = useFilteredPatient();
  const { tools, dialogs, revision } = useLineTools(list);
  const reservations = useReservationsKey();

  // A layout effect, so that the first request of a tab already carries the code.
  useLayoutEffect(() => {
    if (flow && focused) dispatch(saveTipoFlujo(flow));
  }, [flow, focused, dispatch]);

  return (
    <Page title={title} scroll={false}>
      <Tabs
        tabs={[
          { key: 'PENDING', title: 'Pendientes' },
          { key: 'COMPLETED', title: completedTitle },
        ]}
        selected={selectedTab}
        onSelect={(tab) => dispatch(list.updateSelectedTab(tab))}
        belowBar={<PatientFilterBar screen={route} />}
        renderPage={(tab) => (
          // Both tabs start afresh for another filter and after a change or a booking.
          <OrderTab
            key={[numeroIdentificacion, desde, hasta, revision, reservations].join()}
            settings={settings}
            tab={tab}
            selected={tab === selectedTab}
            tools={tools}
          />
        )}
      />
      {dialogs}
    </Page>
  );
}
