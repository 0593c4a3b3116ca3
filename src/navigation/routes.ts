import type { ComponentType } from 'react';
import IntroScreen from '@/account/screens/Intro/IntroScreen';
import SignInScreen from '@/account/screens/SignIn/SignInScreen';
import type { RouteName } from '@/session/routes';
import SplashScreen from './SplashScreen';

export type Route = {
  /** Shown with "Atrás", unless it says otherwise. */
  header?: 'hidden' | 'logo';
  /** The bottom bar, shown unless it says otherwise. */
  bar?: false;
  /** Its "Atrás" leads home instead of one screen back. */
  home?: true;
  /** Appears without a slide. */
  still?: true;
  /** Fetches the code of the screen when it is first opened. Without it the feature has not landed yet. */
  // biome-ignore lint/suspicious/noExplicitAny: each screen has its own parameters
  load?: () => Promise<{ default: ComponentType<any> }>;
  /** In place of it, for the screens at the door: they come with the first load, and run when first shown. */
  screen?: () => ComponentType;
};

export const routes: Record<RouteName, Route> = {
  SplashScreen: { header: 'hidden', bar: false, screen: () => SplashScreen },
  Intro: { header: 'hidden', bar: false, screen: () => IntroScreen },
  SignIn: { header: 'hidden', bar: false, screen: () => SignInScreen },
  RiVuzur: { header: 'hidden', load: () => import('./drawer/DrawerNavigation') },
  Home: { header: 'hidden' },
  Meeting: { still: true, home: true, load: () => import('@/booking/screens/Meeting/MeetingScreen') },
  LoadingScreen: {},
  MultipleTherapiesProgressScreen: { header: 'hidden' },
  IntelligentScheduling: {},
  IntelligentSpecialty: {},
  FamilyGroup: { load: () => import('@/family/screens/FamilyGroup/FamilyGroupScreen') },
  IntelligentSuggestion: {},
  YourExperience: { header: 'logo', load: () => import('@/account/screens/pages/YourExperienceScreen') },
  AddFamiliar: { load: () => import('@/family/screens/AddFamiliar/AddFamiliarScreen') },
  EditFamiliar: { load: () => import('@/family/screens/EditFamiliar/EditFamiliarScreen') },
  Delivery: { still: true, home: true },
  Register: { bar: false, load: () => import('@/account/screens/Register/RegisterScreen') },
  RegisterTwo: { bar: false, load: () => import('@/account/screens/RegisterTwo/RegisterTwoScreen') },
  RegisterCode: { bar: false, load: () => import('@/account/screens/RegisterCode/RegisterCodeScreen') },
  ResultExams: { still: true, home: true },
  ListExams: {},
  FilterPacience: { load: () => import('@/family/screens/FilterPacience/FilterPacienceScreen') },
  FavoriteDoctorsScreen: {},
  SearchDoctorsScreen: {},
  SpecialtiesDoctorsScreen: {},
  MyTreatmentsScreen: { still: true, home: true },
  MyTreatmentContentScreen: {},
  TreatmentPaymentScreen: {},
  DentalTreatmentDetailScreen: {},
  ImageResult: { header: 'logo' },
  NewVersion: { header: 'hidden', bar: false, load: () => import('@/account/screens/NewVersion/NewVersionScreen') },
  ForgotPassword: {
    header: 'hidden',
    bar: false,
    load: () => import('@/account/screens/ForgotPassword/ForgotPasswordScreen'),
  },
  Settings: { load: () => import('@/account/screens/Settings/SettingsScreen') },
  NewPassword: { header: 'hidden', bar: false, load: () => import('@/account/screens/NewPassword/NewPasswordScreen') },
  Politicas: { header: 'logo', load: () => import('@/account/screens/pages/DataPolicyScreen') },
  PoliticasBack: { header: 'logo', load: () => import('@/account/screens/pages/DataPolicyBackScreen') },
  MedicalRecord: {},
  ChoosePatient: { load: () => import('@/booking/screens/ChoosePatient/ChoosePatientScreen') },
  ChooseSpeciality: { load: () => import('@/booking/screens/ChooseSpeciality/ChooseSpecialityScreen') },
  AppointmentData: { load: () => import('@/booking/screens/AppointmentData/AppointmentDataScreen') },
  Reserve: { load: () => import('@/booking/screens/Reserve/ReserveScreen') },
  ChooseDoctor: { load: () => import('@/booking/screens/ChooseDoctor/ChooseDoctorScreen') },
  DoctorsAviable: {},
  MedicalRecordForm: {},
  CheckYourData: {},
  CheckYourDataList: {},
  Payment: { header: 'hidden' },
  PayNew: { bar: false },
  PayNuvei: {},
  CardsNuvei: { bar: false },
  Promotions: {},
  MyPurchasedPromotions: {},
  BuyPromotions: {},
  PhysicalTherapy: {},
  MedicalRecipe: {},
  DescriptionPrescription: {},
  MyPurchasedPromotionDetail: {},
  MyPurchasedPromotionServiceDetail: {},
  BuyPromotionsSuggested: {},
  BuyPromotionDetail: {},
  PharmacyTreatement: {},
  Locations: {},
  ExternalOrder: {},
  ExternalFilter: {},
  MyExternalOrders: {},
  DateLaboratoryExternalOrden: { header: 'hidden' },
  ConfirmedExternalOrdenScreen: {},
  ExternalChoosePatient: {},
  RegisterExternalOrder: {},
  ExternalOrderCamera: {},
  MyAppointments: {},
  PromotionsPatient: {},
  AppointmentDocuments: {},
  AppointmentRating: {},
  ChangeAppointmentModality: {},
  SucessChangeModality: { header: 'hidden' },
  Laboratory: {},
  OdontoAppointmentSession: {},
  InsurerInformation: { load: () => import('@/booking/screens/InsurerInformation/InsurerInformationScreen') },
  PromotionPurchasedSuccessfully: { header: 'hidden', bar: false },
  OTPNuvei: {},
  TermsConditions: { header: 'logo', bar: false },
  Success: { header: 'hidden', bar: false },
  SuccessNew: { header: 'hidden', bar: false },
  LinkPaySuccess: { header: 'hidden', bar: false },
  MultiTherapyScreen: { header: 'hidden' },
  PlaceToPay: {},
  LaboratoryTreatement: {},
  ImagesProcedures: {},
  ValuesNewLaboratory: { bar: false },
  Values: { bar: false },
  DetailsLaboratoryTreatement: {},
  Notifications: {},
  DescripcionMedicalRecipe: {},
  OTPPaymentNuvei: {},
  MessageInApp: { header: 'hidden', bar: false },
  KYU: {},
  KYUSelectDisease: {},
  KYUScheduled: { header: 'hidden' },
  HealthSynchronizationScreen: { header: 'hidden' },
  UsagePermissionsScreen: {},
  HealthSynchronizationWelcomeScreen: { header: 'hidden' },
  HealthSynchronizationCardsScreen: { home: true },
  HealthSynchronizationStatsScreen: {},
  HealthSynchronizationGoalsScreen: {},
  GarminAuthWebView: { header: 'hidden' },
  SuccessCardVerification: { header: 'hidden', bar: false },
  PersonalDataProtectionPolicies: {},
  DoctorRatingScreen: { header: 'hidden' },
  PromotionAppointmentData: {},
  NotificationPromotion: { header: 'hidden' },
  PromotionPreviousPreparation: {},
  MultipleTherapies: {},
};

/** Once the first screen is idle, fetches the code of the others, so that a lost connection doesn't stand in their way. */
export const fetchTheRest = () => {
  const waiting = Object.values(routes).flatMap(({ load }) => load ?? []);
  const next = () => {
    const load = waiting.shift();
    if (load) load().then(next, () => undefined); // without a connection, each screen fetches its own
  };
  const timer = setTimeout(next, 1500);
  return () => clearTimeout(timer);
};
