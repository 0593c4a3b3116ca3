import type { Code } from '@/core/schema';
import type { UpcomingAppointment } from '@/features/appointments/data/records';
import type { DoctorsFilter } from '@/features/doctors/data/records';
import type { ChosenVisit, VisitParams } from '@/features/externalOrders/data/records';
import type { LineAgreement, TreatmentDetails } from '@/features/treatments/data/records';
import type { CheckoutParams } from '@/store/booking/source';

// Every screen of the app and what it takes. Declared globally, so that a screen can name another one without importing it.

export type Routes = {
  // Frame
  SplashScreen: undefined;
  RiVuzur: undefined;

  // Account
  Intro: undefined;
  SignIn: undefined;
  Register: undefined;
  RegisterTwo: undefined;
  /** The account that waits for its activation. */
  RegisterCode: { tipoIdentificacion: number; numeroIdentificacion: string; mail: string };
  ForgotPassword: undefined;
  NewPassword: undefined;
  NewVersion: undefined;
  Settings: undefined;
  Politicas: undefined;
  PoliticasBack: undefined;
  YourExperience: undefined;

  // Family
  FamilyGroup: undefined;
  AddFamiliar: undefined;
  EditFamiliar: undefined;
  /** The list that opens it, and to which it returns. `from` offers dates to lists that have none by `screen`. */
  FilterPacience: { screen?: RouteName; from?: RouteName };

  // Payments
  /** Sellers open it with `openPayment`. The terms pages and the breakdowns return to it with one of the first two. */
  Payment: { aceptaTerminos?: boolean; paymentConfirmed?: boolean; justReserved?: boolean } | undefined;
  PayNew: undefined;
  PayNuvei: undefined;
  CardsNuvei: undefined;
  OTPNuvei: undefined;
  /** `isCardPayment`: the payment was started from the saved cards. */
  OTPPaymentNuvei: { isCardPayment: boolean };
  SuccessCardVerification: undefined;
  PlaceToPay: undefined;
  TermsConditions: undefined;
  PersonalDataProtectionPolicies: { uri: string };
  Success: undefined;
  SuccessNew: undefined;
  LinkPaySuccess: undefined;
  Values: undefined;
  ValuesNewLaboratory: undefined;

  // Health data
  HealthSynchronizationScreen: undefined;
  UsagePermissionsScreen: undefined;
  HealthSynchronizationWelcomeScreen: undefined;
  HealthSynchronizationCardsScreen: undefined;
  HealthSynchronizationStatsScreen: undefined;
  HealthSynchronizationGoalsScreen: undefined;
  GarminAuthWebView: { authUrl: string };

  // Results and the medical record
  ResultExams: undefined;
  ListExams: undefined;
  ImageResult: { url: string };
  MedicalRecord: undefined;
  DoctorsAviable: undefined;
  MedicalRecordForm: { doctors: { codigoEspecialidad: number; codigoMedico: number }[] };

  // Home delivery
  Delivery: undefined;
  /** The patient whose line asks for it. He is chosen first, and can be changed. */
  PharmacyTreatement: { numeroPaciente: Code } | undefined;
  LaboratoryTreatement: { numeroPaciente: Code } | undefined;

  // Booking
  Meeting: undefined;
  /** `isPackage`: the chosen package is for this patient, instead of an appointment. */
  ChoosePatient: { isPackage?: boolean } | undefined;
  ChooseSpeciality: undefined;
  AppointmentData: undefined;
  Reserve: undefined;
  ChooseDoctor: undefined;
  InsurerInformation: undefined;

  // Checkout
  CheckYourData: CheckoutParams;
  CheckYourDataList: undefined;
  MultiTherapyScreen: undefined;

  // Treatments
  MyTreatmentsScreen: undefined;
  MyTreatmentContentScreen: undefined;
  TreatmentPaymentScreen: undefined;
  /** `previousTreatmentState` is that of the session before it, `datosConvenio` the agreement of its treatment. */
  DentalTreatmentDetailScreen:
    | { treatmentDetails: TreatmentDetails; previousTreatmentState?: string; datosConvenio?: LineAgreement }
    | undefined;
  MultipleTherapies: undefined;
  MultipleTherapiesProgressScreen: undefined;

  // Packages
  Promotions: undefined;
  MyPurchasedPromotions: undefined;
  MyPurchasedPromotionDetail: undefined;
  MyPurchasedPromotionServiceDetail: undefined;
  BuyPromotions: undefined;
  BuyPromotionsSuggested: undefined;
  BuyPromotionDetail: undefined;
  PromotionsPatient: undefined;
  PromotionPurchasedSuccessfully: undefined;
  PromotionAppointmentData: undefined;
  PromotionPreviousPreparation: undefined;

  // Orders from outside doctors
  ExternalOrder: undefined;
  ExternalFilter: undefined;
  MyExternalOrders: undefined;
  DateLaboratoryExternalOrden: VisitParams;
  ConfirmedExternalOrdenScreen: ChosenVisit;
  ExternalChoosePatient: undefined;
  RegisterExternalOrder: undefined;
  ExternalOrderCamera: undefined;

  // Assistant
  /** Types `message` and then gives way to `nextScreen`. With `especialidad` it searches the suggestions meanwhile. */
  LoadingScreen: {
    message: string;
    nextScreen: 'IntelligentScheduling' | 'FamilyGroup' | 'IntelligentSuggestion' | 'AppointmentData';
    nextScreenParams?: { showButton?: boolean; buttonText?: string };
    especialidad?: boolean;
  };
  IntelligentScheduling: undefined;
  IntelligentSpecialty: undefined;
  IntelligentSuggestion: undefined;

  // Priority attention
  KYU: undefined;
  KYUSelectDisease: undefined;
  KYUScheduled: undefined;

  // Doctors
  FavoriteDoctorsScreen: { filteredData?: DoctorsFilter | null } | undefined;
  SearchDoctorsScreen: { filteredData?: DoctorsFilter | null } | undefined;
  /** The list to which it hands the choice. */
  SpecialtiesDoctorsScreen: { from?: 'FavoriteDoctorsScreen' | 'SearchDoctorsScreen' } | undefined;
  DoctorRatingScreen: undefined;

  // Locations
  Locations: undefined;

  // Orders
  PhysicalTherapy: undefined;
  Laboratory: undefined;
  ImagesProcedures: undefined;
  DetailsLaboratoryTreatement: undefined;

  // Appointments
  MyAppointments: undefined;
  AppointmentDocuments: { secuenciaAtencion: number };
  AppointmentRating: { url: string | null };
  ChangeAppointmentModality: { appointment: UpcomingAppointment };
  SucessChangeModality: undefined;
  OdontoAppointmentSession: { appointment: UpcomingAppointment };

  // Notifications
  Notifications: undefined;
  MessageInApp: { notificationType: string; idCola?: string; secuenciaAtencion?: string };
  NotificationPromotion: { idReferencial: string };

  // Prescriptions
  MedicalRecipe: undefined;
  DescriptionPrescription: { data: Record<'secuenciaReceta' | 'secuenciaAtencion' | 'modalidad', string | null> };
  DescripcionMedicalRecipe: undefined;

  // Home
  Home: undefined;
};
export type RouteName = keyof Routes;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends Routes {}
  }
}
