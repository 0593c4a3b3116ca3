export { IdentificationFields, identityCard } from './screens/IdentificationFields';
export { OutsidePage } from './screens/pages/OutsidePage';
