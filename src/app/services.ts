import { noConnection, RequestError } from '@/core/answer';
import type { Services } from '@/store/root';

type UseCase = Record<PropertyKey, (...args: unknown[]) => unknown>;

/** The named use cases of a feature. Their code is fetched at the first call. */
const lazy = <Name extends keyof Services>(
  load: () => Promise<{ services: { [N in NoInfer<Name>]: () => Services[N] } }>,
  ...names: Name[]
) => {
  const call = async (name: Name, method: PropertyKey, args: unknown[]) => {
    const { services } = await load().catch(() => {
      throw new RequestError(noConnection);
    });
    return (services[name]() as unknown as UseCase)[method]!(...args);
  };
  const proxyOf = (name: Name) =>
    new Proxy(
      {},
      {
        get:
          (_, method) =>
          (...args: unknown[]) =>
            call(name, method, args),
      },
    );
  return Object.fromEntries(names.map((name) => [name, proxyOf(name)])) as Pick<Services, Name>;
};

const landed: Partial<Services> = {
  ...lazy(() => import('@/features/account/data/useCases'), 'signInService', 'registerService'),
  ...lazy(() => import('@/features/family/data/useCases'), 'familyGroupService'),
  ...lazy(
    () => import('@/features/booking/data/useCases'),
    'choosePatientService',
    'comercialInService',
    'chooseSpecialityService',
    'pendingAppointmentService',
    'treatmentInService',
    'reserveService',
    'centersService',
    'schedulingInService',
    'doctorService',
    'dayAvailableService',
    'chooseDoctorService',
    'horariosMedicosService',
  ),

  ...lazy(() => import('@/features/payments/data/useCases'), 'paymentService'),

  // health
  ...lazy(() => import('@/features/health/data/useCases'), 'healthSynchronizationInService'),

  // results
  ...lazy(() => import('@/features/results/data/useCases'), 'resultExamsService', 'medicalRecordService'),

  ...lazy(() => import('@/features/delivery/data/useCases'), 'deliveryService'),

  ...lazy(() => import('@/features/treatments/data/useCases'), 'myTreatmentsInService'),

  ...lazy(() => import('@/features/packages/data/useCases'), 'promotionsService'),

  ...lazy(() => import('@/features/assistant/data/useCases'), 'intelligentSchedulingInService'),

  // priority
  ...lazy(() => import('@/features/priority/data/useCases'), 'KYUInService'),

  ...lazy(
    () => import('@/features/doctors/data/useCases'),
    'favoritesDoctorsInService',
    'searchDoctorsInService',
    'specialtiesDoctorsInService',
  ),

  ...lazy(() => import('@/features/locations/data/useCases'), 'LocationsService'),

  ...lazy(() => import('@/features/orders/data/useCases'), 'physicalTherapyService', 'appointementLaboratoryService'),

  // appointments
  ...lazy(() => import('@/features/appointments/data/useCases'), 'myAppointmentsService'),

  ...lazy(() => import('@/features/prescriptions/data/useCases'), 'medicalRecipeService', 'UpdatemedicalRecipeService'),

  // configurations
  ...lazy(() => import('@/core/configuration'), 'configurationsService'),
};

const notLanded = new Proxy({} as never, {
  get: () => async () => {
    throw new RequestError('Esta función todavía no está disponible.');
  },
});

/** What effects can call. A feature that hasn't landed answers every call with a failure that says so. */
export const services = new Proxy(landed as Services, {
  get: (known, name: keyof Services) => known[name] ?? notLanded,
});
