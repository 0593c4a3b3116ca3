export { getFamily } from './data/calls';
export { choosePatient, useFilteredPatient } from './patient';
export { useFamily } from './useFamily';
