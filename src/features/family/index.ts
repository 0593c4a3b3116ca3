export { getFamily } from './data/calls';
export { NoFamily } from './parts/NoFamily';
export { NoPermission } from './parts/NoPermission';
export { PatientFilterBar } from './parts/PatientFilterBar';
export { PatientGrid } from './parts/PatientGrid';
export { PersonRow } from './parts/PersonRow';
export { choosePatient, useFilteredPatient, usePatient } from './patient';
export { useFamily } from './useFamily';
