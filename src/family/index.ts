export { PatientGrid, PatientTile } from './parts/PatientGrid';
export { choosePatient, usePatient } from './patient';
export { useFamily } from './useFamily';
