/*
 * Maps each route name to the frame drawn around its screen and to the way its component is
 * obtained. SplashScreen and Intro hand over a component that is imported with this table; the
 * other entries hold a function that imports their module when called, so building the table
 * fetches none of them. The options state only departures from the default, which is a header with
 * "Atrás", a bottom bar and a slide. `usePrefetch` uses the same route names to have likely next
 * screens loaded early.
 */
import type { ComponentType } from 'react';
import IntroScreen from '@/features/account/screens/Intro/IntroScreen';
import type { RouteName } from '@/session/routes';
import SplashScreen from './SplashScreen';

/**
 * The flags can only be written as the exception: `bar: true` or `home: false` does not compile,
 * and leaving the field out gives the default. `load` and `screen` are both optional to the
 * compiler, so it accepts an entry with neither or with both. That each entry gives exactly one of
 * them is a rule to keep by hand.
 */
export type Route = {
  /** Shown with "Atrás", unless it says otherwise. */
  header?: 'hidden' | 'logo';
  /** The bottom bar, shown unless it says otherwise. */
  bar?: false;
  /** Its "Atrás" leads home instead of one screen back. */
  home?: true;
  /** Draws under notch and home bar, and keeps clear of them by itself. */
  fullScreen?: true;
  /** Appears without a slide. */
  noAnimation?: true;
  /** Fetches the code of the screen when it is first opened. */
  // biome-ignore lint/suspicious/noExplicitAny: each screen has its own parameters
  load?: () => Promise<{ default: ComponentType<any> }>;
  /** In place of it, for the first screens: they come with the first load, and run when first shown. */
  screen?: () => ComponentType;
};

/**
 * The Record type demands an entry for each RouteName and refuses any other key, so a new route
 * needs its name there and its entry here. Settings, for example, gives only `load` and so gets
 * header, bar and slide. Each path is a literal because Metro resolves imports at build time and
 * cannot follow a path put together from the key. `screen` wraps its component in a function, so
 * the imported name is read when that is called and not while the table is built.
 */
export const routes: Record<RouteName, Route> = {
  // Frame
  SplashScreen: { fullScreen: true, header: 'hidden', bar: false, screen: () => SplashScreen },
  RiVuzur: { fullScreen: true, header: 'hidden', load: () => import('./drawer/DrawerNavigation') },

  // Account
  Intro: { fullScreen: true, header: 'hidden', bar: false, screen: () => IntroScreen },
  SignIn: { header: 'hidden', bar: false, load: () => import('@/features/account/screens/SignIn/SignInScreen') },
  Register: { bar: false, load: () => import('@/features/account/screens/Register/RegisterScreen') },
  RegisterTwo: { bar: false, load: () => import('@/features/account/screens/RegisterTwo/RegisterTwoScreen') },
  RegisterCode: { bar: false, load: () => import('@/features/account/screens/RegisterCode/RegisterCodeScreen') },
  ForgotPassword: {
    header: 'hidden',
    bar: false,
    // Header and bar are both off, but `fullScreen` is not set, so unlike Intro this screen is not
    // expected to keep clear of the notch by itself.
    load: () => import('@/features/account/screens/ForgotPassword/ForgotPasswordScreen'),
  },
  NewPassword: {
    header: 'hidden',
    bar: false,
    load: () => import('@/features/account/screens/NewPassword/NewPasswordScreen'),
  },
  NewVersion: {
    fullScreen: true,
    header: 'hidden',
    bar: false,
    // Has the same frame as SplashScreen and Intro, yet comes through `load`, so its code is not
    // part of what those two bring along at the start.
    load: () => import('@/features/account/screens/NewVersion/NewVersionScreen'),
  },
  Settings: { load: () => import('@/features/account/screens/Settings/SettingsScreen') },
  Politicas: { header: 'logo', load: () => import('@/features/account/screens/DataPolicy/DataPolicyScreen') },
  PoliticasBack: { header: 'logo', load: () => import('@/features/account/screens/DataPolicy/DataPolicyBackScreen') },
  YourExperience: {
    header: 'logo',
    // Only the header changes here; the bottom bar stays, as it does for Politicas and
    // PoliticasBack.
    load: () => import('@/features/account/screens/YourExperience/YourExperienceScreen'),
  },

  // Family
  FamilyGroup: { load: () => import('@/features/family/screens/FamilyGroup/FamilyGroupScreen') },
  AddFamiliar: { load: () => import('@/features/family/screens/AddFamiliar/AddFamiliarScreen') },
  EditFamiliar: { load: () => import('@/features/family/screens/EditFamiliar/EditFamiliarScreen') },
  FilterPacience: { load: () => import('@/features/family/screens/FilterPacience/FilterPacienceScreen') },

  // Payments
  Payment: { header: 'hidden', load: () => import('@/features/payments/screens/Payment/PaymentScreen') },
  PayNew: { bar: false, load: () => import('@/features/payments/screens/PayNew/PayNewScreen') },
  PayNuvei: { load: () => import('@/features/payments/screens/PayNuvei/PayNuveiScreen') },
  CardsNuvei: { load: () => import('@/features/payments/screens/CardsNuvei/CardsNuveiScreen') },
  OTPNuvei: { load: () => import('@/features/payments/screens/OTPNuvei/OTPNuveiScreen') },
  OTPPaymentNuvei: { load: () => import('@/features/payments/screens/OTPPaymentNuvei/OTPPaymentNuveiScreen') },
  SuccessCardVerification: {
    header: 'hidden',
    bar: false,
    // With header and bar both gone the frame offers no way on, so the screen has to bring its own
    // button.
    load: () => import('@/features/payments/screens/SuccessCardVerification/SuccessCardVerificationScreen'),
  },
  PlaceToPay: { load: () => import('@/features/payments/screens/PlaceToPay/PlaceToPayScreen') },
  TermsConditions: {
    header: 'logo',
    bar: false,
    // The one entry that joins the logo header with a missing bar; the other logo screens keep
    // theirs.
    load: () => import('@/features/payments/screens/TermsConditions/TermsConditionsScreen'),
  },
  PersonalDataProtectionPolicies: {
    // Sets no option, so it has "Atrás" and the bar. It is a separate module from the DataPolicy
    // screens behind Politicas and PoliticasBack, and a change to one does not reach the others.
    load: () =>
      import('@/features/payments/screens/PersonalDataProtectionPolicies/PersonalDataProtectionPoliciesScreen'),
  },
  Success: { header: 'hidden', bar: false, load: () => import('@/features/payments/screens/Success/SuccessScreen') },
  SuccessNew: {
    header: 'hidden',
    bar: false,
    // `usePrefetch` asks for this one from both CheckYourData and Payment, so that the end of a
    // payment can be shown when the connection drops. The names there are typed as RouteName, so
    // renaming the route breaks the build instead of quietly ending the early fetch.
    load: () => import('@/features/payments/screens/SuccessNew/SuccessNewScreen'),
  },
  LinkPaySuccess: {
    header: 'hidden',
    bar: false,
    // Framed like Success and SuccessNew, but not among the screens `usePrefetch` asks for.
    load: () => import('@/features/payments/screens/LinkPaySuccess/LinkPaySuccessScreen'),
  },
  Values: { bar: false, load: () => import('@/features/payments/screens/Values/ValuesScreen') },
  ValuesNewLaboratory: {
    bar: false,
    // Keeps the header while dropping the bar, as Values does, so "Atrás" is the way out that the
    // frame leaves.
    load: () => import('@/features/payments/screens/ValuesNewLaboratory/ValuesNewLaboratoryScreen'),
  },

  // Health data
  HealthSynchronizationScreen: {
    header: 'hidden',
    // The reverse of Values: no header, but the bar stays and still leads elsewhere.
    load: () => import('@/features/health/screens/HealthSynchronization/HealthSynchronizationScreen'),
  },
  UsagePermissionsScreen: { load: () => import('@/features/health/screens/UsagePermissions/UsagePermissionsScreen') },
  HealthSynchronizationWelcomeScreen: {
    header: 'hidden',
    // The module path is shorter than the key. Other code knows the screen by its key, so the file
    // can move as long as this path follows it.
    load: () => import('@/features/health/screens/Welcome/WelcomeScreen'),
  },
  HealthSynchronizationCardsScreen: { home: true, load: () => import('@/features/health/screens/Cards/CardsScreen') },
  HealthSynchronizationStatsScreen: { load: () => import('@/features/health/screens/Stats/StatsScreen') },
  HealthSynchronizationGoalsScreen: { load: () => import('@/features/health/screens/Goals/GoalsScreen') },
  GarminAuthWebView: { header: 'hidden', load: () => import('@/features/health/screens/GarminAuth/GarminAuthScreen') },

  // Results and the medical record
  ResultExams: {
    noAnimation: true,
    home: true,
    // Because of `home`, someone who goes from Meeting to ResultExams and presses "Atrás" lands on
    // the home screen, not back on Meeting. ResultExams, Delivery, Meeting and MyTreatmentsScreen
    // share this pair of options, and they are the four that `usePrefetch` fetches from RiVuzur.
    load: () => import('@/features/results/screens/ResultExams/ResultExamsScreen'),
  },
  ListExams: { load: () => import('@/features/results/screens/ListExams/ListExamsScreen') },
  ImageResult: { header: 'logo', load: () => import('@/features/results/screens/ImageResult/ImageResultScreen') },
  MedicalRecord: { load: () => import('@/features/results/screens/MedicalRecord/MedicalRecordScreen') },
  DoctorsAviable: { load: () => import('@/features/results/screens/DoctorsAviable/DoctorsAviableScreen') },
  MedicalRecordForm: { load: () => import('@/features/results/screens/MedicalRecordForm/MedicalRecordFormScreen') },

  // Home delivery
  Delivery: {
    noAnimation: true,
    home: true,
    load: () => import('@/features/delivery/screens/Delivery/DeliveryScreen'),
  },
  PharmacyTreatement: { load: () => import('@/features/delivery/screens/PharmacyTreatement/PharmacyTreatementScreen') },
  LaboratoryTreatement: {
    // Without `home`, "Atrás" goes back one screen, for example to Delivery when it was opened
    // from there.
    load: () => import('@/features/delivery/screens/LaboratoryTreatement/LaboratoryTreatementScreen'),
  },

  // Booking
  Meeting: { noAnimation: true, home: true, load: () => import('@/features/booking/screens/Meeting/MeetingScreen') },
  ChoosePatient: { load: () => import('@/features/booking/screens/ChoosePatient/ChoosePatientScreen') },
  ChooseSpeciality: { load: () => import('@/features/booking/screens/ChooseSpeciality/ChooseSpecialityScreen') },
  AppointmentData: { load: () => import('@/features/booking/screens/AppointmentData/AppointmentDataScreen') },
  Reserve: { load: () => import('@/features/booking/screens/Reserve/ReserveScreen') },
  ChooseDoctor: { load: () => import('@/features/booking/screens/ChooseDoctor/ChooseDoctorScreen') },
  InsurerInformation: { load: () => import('@/features/booking/screens/InsurerInformation/InsurerInformationScreen') },

  // Checkout
  CheckYourData: { load: () => import('@/features/checkout/screens/CheckYourData/CheckYourDataScreen') },
  CheckYourDataList: { load: () => import('@/features/checkout/screens/CheckYourDataList/CheckYourDataListScreen') },
  MultiTherapyScreen: {
    header: 'hidden',
    // Grouped with the checkout but loaded from the treatments feature, and the file has another
    // name than the route. The group headings are for the reader and have no effect on loading.
    load: () => import('@/features/treatments/screens/MultiTherapy/MultiTherapySuccess'),
  },

  // Treatments
  MyTreatmentsScreen: {
    noAnimation: true,
    home: true,
    // Opened from here, MyTreatmentContentScreen returns here on the first "Atrás", and only the
    // second one leads home.
    load: () => import('@/features/treatments/screens/MyTreatments/MyTreatmentsScreen'),
  },
  MyTreatmentContentScreen: {
    load: () => import('@/features/treatments/screens/MyTreatmentContent/MyTreatmentContentScreen'),
  },
  TreatmentPaymentScreen: {
    load: () => import('@/features/treatments/screens/TreatmentPayment/TreatmentPaymentScreen'),
  },
  DentalTreatmentDetailScreen: {
    load: () => import('@/features/treatments/screens/DentalTreatmentDetail/DentalTreatmentDetailScreen'),
  },
  MultipleTherapies: { load: () => import('@/features/treatments/screens/MultipleTherapies/MultipleTherapiesScreen') },
  MultipleTherapiesProgressScreen: {
    header: 'hidden',
    // Hides the header that MultipleTherapies shows, so there is no "Atrás" from the frame while
    // the bar remains.
    load: () => import('@/features/treatments/screens/MultipleTherapiesProgress/MultipleTherapiesProgressScreen'),
  },

  // Packages
  Promotions: { load: () => import('@/features/packages/screens/Promotions/PromotionsScreen') },
  MyPurchasedPromotions: {
    load: () => import('@/features/packages/screens/MyPurchasedPromotions/MyPurchasedPromotionsScreen'),
  },
  MyPurchasedPromotionDetail: {
    load: () => import('@/features/packages/screens/MyPurchasedPromotionDetail/MyPurchasedPromotionDetailScreen'),
  },
  MyPurchasedPromotionServiceDetail: {
    // The arrow has to return the promise of the import. With braces and no `return` it would give
    // undefined, which the type of `load` refuses.
    load: () =>
      import('@/features/packages/screens/MyPurchasedPromotionServiceDetail/MyPurchasedPromotionServiceDetailScreen'),
  },
  BuyPromotions: { load: () => import('@/features/packages/screens/BuyPromotions/BuyPromotionsScreen') },
  BuyPromotionsSuggested: {
    load: () => import('@/features/packages/screens/BuyPromotionsSuggested/BuyPromotionsSuggestedScreen'),
  },
  BuyPromotionDetail: { load: () => import('@/features/packages/screens/BuyPromotionDetail/BuyPromotionDetailScreen') },
  PromotionsPatient: { load: () => import('@/features/packages/screens/PromotionsPatient/PromotionsPatientScreen') },
  PromotionPurchasedSuccessfully: {
    header: 'hidden',
    bar: false,
    // Without header or bar, like the success screens of the payments, so going on depends on what
    // the screen itself offers.
    load: () =>
      import('@/features/packages/screens/PromotionPurchasedSuccessfully/PromotionPurchasedSuccessfullyScreen'),
  },
  PromotionAppointmentData: {
    load: () => import('@/features/packages/screens/PromotionAppointmentData/PromotionAppointmentDataScreen'),
  },
  PromotionPreviousPreparation: {
    load: () => import('@/features/packages/screens/PromotionPreviousPreparation/PromotionPreviousPreparationScreen'),
  },

  // Orders from outside doctors
  ExternalOrder: { load: () => import('@/features/externalOrders/screens/ExternalOrder/ExternalOrderScreen') },
  ExternalFilter: { load: () => import('@/features/externalOrders/screens/ExternalFilter/ExternalFilterScreen') },
  MyExternalOrders: { load: () => import('@/features/externalOrders/screens/MyExternalOrders/MyExternalOrdersScreen') },
  DateLaboratoryExternalOrden: {
    fullScreen: true,
    header: 'hidden',
    // Shares its options with RiVuzur: these two draw under the notch and still keep the bar,
    // while the other `fullScreen` entries drop it. The screen must leave room at the edges
    // itself.
    load: () => import('@/features/externalOrders/screens/DateLaboratory/DateLaboratoryScreen'),
  },
  ConfirmedExternalOrdenScreen: {
    load: () => import('@/features/externalOrders/screens/ConfirmedExternalOrden/ConfirmedExternalOrdenScreen'),
  },
  ExternalChoosePatient: {
    load: () => import('@/features/externalOrders/screens/ExternalChoosePatient/ExternalChoosePatientScreen'),
  },
  RegisterExternalOrder: {
    load: () => import('@/features/externalOrders/screens/RegisterExternalOrder/RegisterExternalOrderScreen'),
  },
  ExternalOrderCamera: {
    // No option is set, so header and bar stay around this screen too.
    load: () => import('@/features/externalOrders/screens/ExternalOrderCamera/ExternalOrderCameraScreen'),
  },

  // Assistant
  LoadingScreen: { load: () => import('@/features/assistant/screens/Loading/LoadingScreen') },
  IntelligentScheduling: {
    load: () => import('@/features/assistant/screens/IntelligentScheduling/IntelligentSchedulingScreen'),
  },
  IntelligentSpecialty: {
    load: () => import('@/features/assistant/screens/IntelligentSpecialty/IntelligentSpecialtyScreen'),
  },
  IntelligentSuggestion: {
    // The folder is named in the singular and the file in the plural, so the path cannot be worked
    // out from the key.
    load: () => import('@/features/assistant/screens/IntelligentSuggestion/IntelligentSuggestionsScreen'),
  },

  // Priority attention
  KYU: { load: () => import('@/features/priority/screens/KYU/KYUScreen') },
  KYUSelectDisease: { load: () => import('@/features/priority/screens/KYUSelectDisease/KYUSelectDiseaseScreen') },
  KYUScheduled: { header: 'hidden', load: () => import('@/features/priority/screens/KYUScheduled/KYUScheduledScreen') },

  // Doctors
  FavoriteDoctorsScreen: { load: () => import('@/features/doctors/screens/FavoriteDoctors/FavoriteDoctorsScreen') },
  SearchDoctorsScreen: { load: () => import('@/features/doctors/screens/SearchDoctors/SearchDoctorScreen') },
  SpecialtiesDoctorsScreen: {
    load: () => import('@/features/doctors/screens/SpecialtiesDoctors/SpecialtiesDoctorsScreen'),
  },
  DoctorRatingScreen: {
    header: 'hidden',
    // Hides the header, whereas AppointmentRating keeps it; the two ratings are separate modules
    // with separate frames.
    load: () => import('@/features/doctors/screens/DoctorRating/DoctorRatingScreen'),
  },

  // Locations
  Locations: { load: () => import('@/features/locations/screens/Locations/LocationsScreen') },

  // Orders
  PhysicalTherapy: { load: () => import('@/features/orders/screens/PhysicalTherapy/PhysicalTherapyScreen') },
  Laboratory: { load: () => import('@/features/orders/screens/Laboratory/LaboratoryScreen') },
  ImagesProcedures: { load: () => import('@/features/orders/screens/ImagesProcedures/ImagesProceduresScreen') },
  DetailsLaboratoryTreatement: {
    load: () => import('@/features/orders/screens/DetailsLaboratoryTreatement/DetailsLaboratoryTreatementScreen'),
  },

  // Appointments
  MyAppointments: { load: () => import('@/features/appointments/screens/MyAppointments/MyAppointmentsScreen') },
  AppointmentDocuments: {
    load: () => import('@/features/appointments/screens/AppointmentDocuments/AppointmentDocumentsScreen'),
  },
  AppointmentRating: {
    load: () => import('@/features/appointments/screens/AppointmentRating/AppointmentRatingScreen'),
  },
  ChangeAppointmentModality: {
    load: () => import('@/features/appointments/screens/ChangeAppointmentModality/ChangeAppointmentModalityScreen'),
  },
  SucessChangeModality: {
    header: 'hidden',
    // Lives in the folder of ChangeAppointmentModality, the screen listed just above. Unlike the
    // success screens of the payments it keeps the bar.
    load: () => import('@/features/appointments/screens/ChangeAppointmentModality/SucessChangeModalityScreen'),
  },
  OdontoAppointmentSession: {
    load: () => import('@/features/appointments/screens/OdontoAppointmentSession/OdontoAppointmentSessionScreen'),
  },

  // Notifications
  Notifications: { load: () => import('@/features/notifications/screens/Notifications/NotificationsScreen') },
  MessageInApp: {
    header: 'hidden',
    bar: false,
    // Drops the bar as well as the header, where NotificationPromotion below drops only the
    // header.
    load: () => import('@/features/notifications/screens/MessageInApp/MessageInAppScreen'),
  },
  NotificationPromotion: {
    header: 'hidden',
    load: () => import('@/features/notifications/screens/NotificationPromotion/NotificationPromotionScreen'),
  },

  // Prescriptions
  MedicalRecipe: { load: () => import('@/features/prescriptions/screens/MedicalRecipe/MedicalRecipeScreen') },
  DescriptionPrescription: {
    load: () => import('@/features/prescriptions/screens/DescriptionPrescription/DescriptionPrescriptionScreen'),
  },
  DescripcionMedicalRecipe: {
    // Easily mixed up with DescriptionPrescription above. Both modules fit the type of `load`,
    // whose parameters are `any`, so swapping the two paths would compile and open the wrong
    // screen.
    load: () => import('@/features/prescriptions/screens/DescripcionMedicalRecipe/DescripcionMedicalRecipeScreen'),
  },

  // Home
  Home: { header: 'hidden', load: () => import('@/features/home/screens/Home/HomeScreen') },
};
