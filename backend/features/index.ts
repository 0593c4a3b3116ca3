import { account } from './account';
import { insurance } from './agreements';
import { appointments } from './appointments';
import { booking } from './booking';
import { doctors } from './doctors';
import { documents } from './documents';
import { family } from './family';
import { home } from './home';
import { notifications } from './notifications';
import { packages } from './packages';
import { payments } from './payments';
import { policy } from './policy';
import { results } from './results';
import { treatments } from './treatments';

/** All that the app asks of the network's servers. */
export const endpoints = {
  ...account,
  ...insurance,
  ...appointments,
  ...booking,
  ...documents,
  ...doctors,
  ...family,
  ...policy,
  ...results,
  ...home,
  ...notifications,
  ...packages,
  ...payments,
  ...treatments,
};
