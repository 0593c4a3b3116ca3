import { account } from './account';
import { insurance } from './agreements';
import { appointments } from './appointments';
import { booking } from './booking';
import { family } from './family';
import { home } from './home';
import { notifications } from './notifications';
import { payments } from './payments';
import { treatments } from './treatments';

/** All that the app asks of the network's servers. */
export const endpoints = {
  ...account,
  ...insurance,
  ...appointments,
  ...booking,
  ...family,
  ...home,
  ...notifications,
  ...payments,
  ...treatments,
};
