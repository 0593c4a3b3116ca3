import { Constant } from '@/core/settings';

const ids = (list: string) => list.split(' ');

const codeBandejaNotifProduction = ids(
  '731689 731731 731745 752143 752145 752147 975263 975269 975275 1011584 1011587 1011591 1011605 1011608 1011614 1011616 1011619 1011621 1011633 1011635 1000010993 1000024983',
);
const codeNotificacionProduction = [
  ...codeBandejaNotifProduction,
  ...ids('731757 737132 732187 732920 732921 775120 775084 775122 829385 829386 1000067847'),
];
const codeBandejaNotifDevelopment = ids(
  '1025788 1025790 1025791 1025792 1025793 1025794 1025795 1025796 1025797 1025799 1025800 1025801 1025803 1025804 1025805 1025806',
);
const codeNotificacionDevelopment = [
  ...codeBandejaNotifDevelopment,
  ...ids('1025983 1025984 1025985 1025986 1025988 1025990 1025991 1000067848'),
];

/** The screen that a push of this campaign opens; null for a campaign that the app doesn't know. */
export const routeOfCampaign = (campaign: string) => {
  const [known, inbox] = Constant.isProductionIndigitall
    ? [codeNotificacionProduction, codeBandejaNotifProduction]
    : [codeNotificacionDevelopment, codeBandejaNotifDevelopment];
  if (!known.includes(campaign)) return null;
  return inbox.includes(campaign) ? 'Notifications' : 'MessageInApp';
};
