export { IdentificationFields, identityCard } from './parts/IdentificationFields';
export { OutsidePage } from './parts/OutsidePage';
