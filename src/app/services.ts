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

/** What effects can call. */
export const services: Services = {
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
  ...lazy(() => import('@/features/health/data/useCases'), 'healthSynchronizationInService'),
  ...lazy(() => import('@/features/results/data/useCases'), 'resultExamsService', 'medicalRecordService'),
  ...lazy(() => import('@/features/delivery/data/useCases'), 'deliveryService'),
  ...lazy(() => import('@/features/treatments/data/useCases'), 'myTreatmentsInService'),
  ...lazy(() => import('@/features/packages/data/useCases'), 'promotionsService'),
  ...lazy(() => import('@/features/assistant/data/useCases'), 'intelligentSchedulingInService'),
  ...lazy(() => import('@/features/priority/data/useCases'), 'KYUInService'),
  ...lazy(
    () => import('@/features/doctors/data/useCases'),
    'favoritesDoctorsInService',
    'searchDoctorsInService',
    'specialtiesDoctorsInService',
  ),
  ...lazy(() => import('@/features/locations/data/useCases'), 'LocationsService'),
  ...lazy(() => import('@/features/orders/data/useCases'), 'physicalTherapyService', 'appointementLaboratoryService'),
  ...lazy(() => import('@/features/appointments/data/useCases'), 'myAppointmentsService'),
  ...lazy(() => import('@/features/prescriptions/data/useCases'), 'medicalRecipeService', 'UpdatemedicalRecipeService'),
  ...lazy(() => import('@/core/configuration'), 'configurationsService'),
};
