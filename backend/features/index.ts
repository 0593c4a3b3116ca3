import { account } from './account';
import { insurance } from './agreements';
import { appointments } from './appointments';
import { assistant } from './assistant';
import { booking } from './booking';
import { delivery } from './delivery';
import { doctors } from './doctors';
import { documents } from './documents';
import { externalOrders } from './externalOrders';
import { family } from './family';
import { garmin } from './garmin';
import { health } from './health';
import { home } from './home';
import { maps } from './maps';
import { notifications } from './notifications';
import { packages } from './packages';
import { payments } from './payments';
import { policy } from './policy';
import { prescriptions } from './prescriptions';
import { results } from './results';
import { treatments } from './treatments';

/** All that the app asks of the network's servers. */
export const endpoints = {
  ...account,
  ...insurance,
  ...appointments,
  ...assistant,
  ...booking,
  ...documents,
  ...doctors,
  ...delivery,
  ...externalOrders,
  ...maps,
  ...family,
  ...garmin,
  ...health,
  ...policy,
  ...results,
  ...home,
  ...notifications,
  ...packages,
  ...payments,
  ...prescriptions,
  ...treatments,
};
