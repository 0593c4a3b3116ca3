import { once } from '@/core/once';
import { Constant } from '@/core/settings';
import * as from from './repositories';

export class ChoosePatientUseCase {
  invokeChoosePatient = from.ChoosePatientRepository.getChoosePatient$;
}
export class ComercialUseCase {
  invokeConvention = from.ConvenioRepository.getConvention$;
  invokeConventionValidate = from.ConvenioValidateRepository.getConventionValidate$;
  invokeConventionBySpecialtyValidate = from.ConvenioValidateRepository.getConventionValidate$;
  invokeValidateDate = from.ValidateDateRepository.postValidateDate$;
}

export class ChooseSpecialityUseCase {
  invokeChooseSpeciality = ({ online }: { online: string }) =>
    from.ChooseSpecialityRepository.getChooseSpeciality$({ online, version: Constant.appVersion });
}
export class PendingAppointmentUseCase {
  invokePendingAppointment = from.PendingAppointmentRepository.getPendingAppointment$;
}
export class TreatmentUseCase {
  invokeCompatibleTreatment = from.PendingAppointmentRepository.getCompatibleTreatment$;
}

export class ReserveUseCase {
  invokeReserve = () => from.ReserveRepository.getReserve$({});
  invokePostPrice = from.ReserveRepository.postPrice$;
  invokePostPriceList = from.ReserveRepository.postPriceList$;
  invokeValidationReserve = from.ReserveRepository.postValidationReserve$;
  invokePostReserve = from.ReserveRepository.postReserve$;
  invokePostReservePrice = from.ReserveRepository.postReservePrice$;
  invokeDeleteAppointments = from.ReserveRepository.deleteAppointments$;
}

export class CentersUseCase {
  invokeCenters = from.CentersRepository.getCenters$;
}
export class SchedulingUseCase {
  invokeCities = from.CityRepository.getCities$;
  invokeListSpecialities = from.SpecialtyListRepository.getListSpecialties$;
  invokeSpecialities = from.SpecialtyRepository.getSpecialties$;
  invokeListMedicalCenters = from.MedicalCenterListRepository.getListMedicalCenter$;
  invokeMedicalCenters = from.MedicalCenterRepository.getMedicalCenter$;
}

export class DoctorUseCase {
  invokeAvailableDateDoctor = from.DoctorRepository.getAvailableDateDoctor$;
}
export class DayAvailableUseCase {
  invokeDayAvailable = from.DayAvailableRepository.getDayAvailable$;
}
export class ChooseDoctorUseCase {
  invokeChooseDoctor = (args: object) => from.ChooseDoctorRepository.getChooseDoctor$({ ...args, soloDescuento: 'N' });
}
export class HorariosMedicosUseCase {
  invokeHorariosMedicos = (args: object) =>
    from.HorariosRepository.getHorariosMedicos$({ ...args, version: Constant.appVersion });
}

export const ChoosePatientUseCaseSingleton = { getInstanceFamilyGroupUseCase: once(() => new ChoosePatientUseCase()) };
export const ConventionUseCaseSingleton = { getInstanceConventionUseCase: once(() => new ComercialUseCase()) };
export const ChooseSpecialityUseCaseSingleton = {
  getInstanceChooseSpecialityUseCase: once(() => new ChooseSpecialityUseCase()),
};
export const PendingAppointmentUseCaseSingleton = {
  getInstancePendingAppointmentUseCase: once(() => new PendingAppointmentUseCase()),
};
export const TreatmentUseCaseSingleton = { getInstanceTreatmentUseCase: once(() => new TreatmentUseCase()) };
export const ReserveUseCaseSingleton = { getInstanceReserveUseCase: once(() => new ReserveUseCase()) };
export const CentersUseCaseSingleton = { getInstanceCentersUseCase: once(() => new CentersUseCase()) };
export const SchedulingUseCaseSingleton = { getInstanceSchedulingUseCase: once(() => new SchedulingUseCase()) };
export const DoctorUseCaseSingleton = { getInstanceDoctorUseCase: once(() => new DoctorUseCase()) };
export const DayAvailableUseCaseSingleton = { getInstanceDayAvaliableUseCase: once(() => new DayAvailableUseCase()) };
export const ChooseDoctorUseCaseSingleton = { getInstanceChooseDoctorUseCase: once(() => new ChooseDoctorUseCase()) };
export const HorariosMedicosUseCaseSingleton = {
  getInstanceHorariosMedicosUseCase: once(() => new HorariosMedicosUseCase()),
};

export const services = {
  choosePatientService: ChoosePatientUseCaseSingleton.getInstanceFamilyGroupUseCase,
  comercialInService: ConventionUseCaseSingleton.getInstanceConventionUseCase,
  chooseSpecialityService: ChooseSpecialityUseCaseSingleton.getInstanceChooseSpecialityUseCase,
  pendingAppointmentService: PendingAppointmentUseCaseSingleton.getInstancePendingAppointmentUseCase,
  treatmentInService: TreatmentUseCaseSingleton.getInstanceTreatmentUseCase,
  reserveService: ReserveUseCaseSingleton.getInstanceReserveUseCase,
  centersService: CentersUseCaseSingleton.getInstanceCentersUseCase,
  schedulingInService: SchedulingUseCaseSingleton.getInstanceSchedulingUseCase,
  doctorService: DoctorUseCaseSingleton.getInstanceDoctorUseCase,
  dayAvailableService: DayAvailableUseCaseSingleton.getInstanceDayAvaliableUseCase,
  chooseDoctorService: ChooseDoctorUseCaseSingleton.getInstanceChooseDoctorUseCase,
  horariosMedicosService: HorariosMedicosUseCaseSingleton.getInstanceHorariosMedicosUseCase,
};
