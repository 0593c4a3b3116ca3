export { getPoliticsUser, type Policy, setPoliticsUser } from './data/policy';
export { IdentificationFields, identityCard } from './parts/IdentificationFields';
export { OutsidePage } from './parts/OutsidePage';
