// Every screen of the app and what it takes. Declared globally, so that a screen can name another one without importing it.
// `object | undefined` stands where a feature has not landed yet; it writes its own parameters here.
type Later = object | undefined;

export type Routes = {
  SplashScreen: Later;
  Intro: undefined;
  SignIn: undefined;
  RiVuzur: Later;
  Home: Later;
  Meeting: undefined;
  LoadingScreen: Later;
  MultipleTherapiesProgressScreen: Later;
  IntelligentScheduling: Later;
  IntelligentSpecialty: Later;
  FamilyGroup: undefined;
  IntelligentSuggestion: Later;
  YourExperience: undefined;
  AddFamiliar: undefined;
  EditFamiliar: undefined;
  Delivery: Later;
  Register: undefined;
  RegisterTwo: undefined;
  /** The account that waits for its activation. */
  RegisterCode: { tipoIdentificacion: number; numeroIdentificacion: string; mail: string };
  ResultExams: Later;
  ListExams: Later;
  /** The list that opens it, and to which it returns. `from` offers dates to lists that have none by `screen`. */
  FilterPacience: { screen?: RouteName; from?: RouteName };
  FavoriteDoctorsScreen: Later;
  SearchDoctorsScreen: Later;
  SpecialtiesDoctorsScreen: Later;
  MyTreatmentsScreen: Later;
  MyTreatmentContentScreen: Later;
  TreatmentPaymentScreen: Later;
  DentalTreatmentDetailScreen: Later;
  ImageResult: Later;
  NewVersion: undefined;
  ForgotPassword: undefined;
  Settings: undefined;
  NewPassword: undefined;
  Politicas: undefined;
  PoliticasBack: undefined;
  MedicalRecord: Later;
  /** `isPackage`: the chosen package is for this patient, instead of an appointment. */
  ChoosePatient: { isPackage?: boolean } | undefined;
  ChooseSpeciality: undefined;
  AppointmentData: Later;
  Reserve: undefined;
  ChooseDoctor: undefined;
  DoctorsAviable: Later;
  MedicalRecordForm: Later;
  CheckYourData: Later;
  CheckYourDataList: Later;
  Payment: Later;
  PayNew: Later;
  PayNuvei: Later;
  CardsNuvei: Later;
  Promotions: Later;
  MyPurchasedPromotions: Later;
  BuyPromotions: Later;
  PhysicalTherapy: Later;
  MedicalRecipe: Later;
  DescriptionPrescription: Later;
  MyPurchasedPromotionDetail: Later;
  MyPurchasedPromotionServiceDetail: Later;
  BuyPromotionsSuggested: Later;
  BuyPromotionDetail: Later;
  PharmacyTreatement: Later;
  Locations: Later;
  ExternalOrder: Later;
  ExternalFilter: Later;
  MyExternalOrders: Later;
  DateLaboratoryExternalOrden: Later;
  ConfirmedExternalOrdenScreen: Later;
  ExternalChoosePatient: Later;
  RegisterExternalOrder: Later;
  ExternalOrderCamera: Later;
  MyAppointments: Later;
  PromotionsPatient: Later;
  AppointmentDocuments: Later;
  AppointmentRating: Later;
  ChangeAppointmentModality: Later;
  SucessChangeModality: Later;
  Laboratory: Later;
  OdontoAppointmentSession: Later;
  InsurerInformation: undefined;
  PromotionPurchasedSuccessfully: Later;
  OTPNuvei: Later;
  TermsConditions: Later;
  Success: Later;
  SuccessNew: Later;
  LinkPaySuccess: Later;
  MultiTherapyScreen: Later;
  PlaceToPay: Later;
  LaboratoryTreatement: Later;
  ImagesProcedures: Later;
  ValuesNewLaboratory: Later;
  Values: Later;
  DetailsLaboratoryTreatement: Later;
  Notifications: Later;
  DescripcionMedicalRecipe: Later;
  OTPPaymentNuvei: Later;
  MessageInApp: Later;
  KYU: Later;
  KYUSelectDisease: Later;
  KYUScheduled: Later;
  HealthSynchronizationScreen: Later;
  UsagePermissionsScreen: Later;
  HealthSynchronizationWelcomeScreen: Later;
  HealthSynchronizationCardsScreen: Later;
  HealthSynchronizationStatsScreen: Later;
  HealthSynchronizationGoalsScreen: Later;
  GarminAuthWebView: Later;
  SuccessCardVerification: Later;
  PersonalDataProtectionPolicies: Later;
  DoctorRatingScreen: Later;
  PromotionAppointmentData: Later;
  NotificationPromotion: Later;
  PromotionPreviousPreparation: Later;
  MultipleTherapies: Later;
};
export type RouteName = keyof Routes;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends Routes {}
  }
}
