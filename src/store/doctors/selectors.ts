import type { RootState } from '../root';

export const selectFavoritesDoctors = (state: RootState) => state.favoritesDoctors;
export const selectFavoritesDoctorsList = (state: RootState) => state.favoritesDoctors.favoritesDoctorsList;
export const selectDoctors = (state: RootState) => state.searchDoctors;
export const selectDoctorsList = (state: RootState) => state.searchDoctors.doctorsList;
export const selectSpecialtiesDoctors = (state: RootState) => state.specialtiesDoctors;
export const selectSpecialtiesDoctorList = (state: RootState) => state.specialtiesDoctors.specialtiesDoctorsList;
