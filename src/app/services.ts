import { noConnection, Trouble } from '@/core/answer';
import type { Services } from '@/store/root';

/** A use case whose code is fetched at its first call. */
const later = <S extends object>(load: () => Promise<S>) =>
  new Proxy({} as S, {
    get:
      (_, name) =>
      async (...asked: unknown[]) => {
        const service = await load().catch(() => {
          throw new Trouble(noConnection);
        });
        return (service as Record<PropertyKey, (...asked: unknown[]) => unknown>)[name]!(...asked);
      },
  });

const booking = () => import('@/booking/data/useCases');

const landed: Partial<Services> = {
  signInService: later(async () =>
    (await import('@/account/data/SignInUseCase')).SignInUseCaseSingleton.getInstanceSignInUseCase(),
  ),
  registerService: later(async () =>
    (await import('@/account/data/RegisterUseCase')).RegisterUseCaseSingleton.getInstanceRegisterUseCase(),
  ),
  familyGroupService: later(async () =>
    (await import('@/family/data/FamilyGroupUseCase')).FamilyGroupUseCaseSingleton.getInstanceFamilyGroupUseCase(),
  ),
  choosePatientService: later(async () =>
    (await booking()).ChoosePatientUseCaseSingleton.getInstanceFamilyGroupUseCase(),
  ),
  comercialInService: later(async () => (await booking()).ConventionUseCaseSingleton.getInstanceConventionUseCase()),
  chooseSpecialityService: later(async () =>
    (await booking()).ChooseSpecialityUseCaseSingleton.getInstanceChooseSpecialityUseCase(),
  ),
  pendingAppointmentService: later(async () =>
    (await booking()).PendingAppointmentUseCaseSingleton.getInstancePendingAppointmentUseCase(),
  ),
  treatmentInService: later(async () => (await booking()).TreatmentUseCaseSingleton.getInstanceTreatmentUseCase()),
  reserveService: later(async () => (await booking()).ReserveUseCaseSingleton.getInstanceReserveUseCase()),
  centersService: later(async () => (await booking()).CentersUseCaseSingleton.getInstanceCentersUseCase()),
  schedulingInService: later(async () => (await booking()).SchedulingUseCaseSingleton.getInstanceSchedulingUseCase()),
  doctorService: later(async () => (await booking()).DoctorUseCaseSingleton.getInstanceDoctorUseCase()),
  dayAvailableService: later(async () =>
    (await booking()).DayAvailableUseCaseSingleton.getInstanceDayAvaliableUseCase(),
  ),
  chooseDoctorService: later(async () =>
    (await booking()).ChooseDoctorUseCaseSingleton.getInstanceChooseDoctorUseCase(),
  ),
  horariosMedicosService: later(async () =>
    (await booking()).HorariosMedicosUseCaseSingleton.getInstanceHorariosMedicosUseCase(),
  ),
  // Just the questions that a booking asks; the rest comes with the features.
  myTreatmentsInService: later(async () => (await import('@/booking/data/neighbours')).myTreatments as never),
  myAppointmentsService: later(async () => (await import('@/booking/data/neighbours')).myAppointments as never),
};

const notLanded = new Proxy({} as never, {
  get: () => async () => {
    throw new Trouble('Esta función todavía no está disponible.');
  },
});

/** What effects can call. A feature that hasn't landed answers every call with a failure that says so. */
export const services = new Proxy(landed as Services, {
  get: (known, name: keyof Services) => known[name] ?? notLanded,
});
