import type { LineView } from '@/features/treatments/parts/LineCard';
import type { RouteName } from '@/session/routes';
import type { PagedList, Tab } from '@/store/orders/paged';
import type { DrawingName } from '@/ui/drawings/Drawing';
import type { OrderLine, OrderTreatment } from '../data/records';
import type { LineTools } from './useLineTools';

/** What tells one list of orders from another. */
export type OrderListSettings<Action extends string> = {
  route: RouteName;
  list: PagedList;
  title: string;
  completedTitle: string;
  /** The flow code that is in force while the list is in view. */
  flow?: string;
  pullToRefresh: boolean;
  /** Reads the tab again on every return to a filtered list. */
  refetchFilteredOnFocus?: boolean;
  empty: (tab: Tab) => { drawing: DrawingName; title: string; text: string };
  /** The lines of a treatment that are shown; all of them without it. */
  linesOf?: (treatment: OrderTreatment, tab: Tab) => OrderLine[];
  viewOf: (line: OrderLine, tab: Tab, treatment: OrderTreatment) => LineView<Action>;
  /** What each button of a line does. */
  actions: Record<Action, (line: OrderLine, tools: LineTools, treatment: OrderTreatment) => unknown>;
};
