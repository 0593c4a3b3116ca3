import type { Answer } from '@/core/answer';
import type {
  CompatibleTreatment,
  CompatibleTreatmentParams,
  MyTreatmentDetailsById as Detail,
  MyTreatment,
  MyTreatmentDetailsByService,
  PutServiceValuationBody,
  ServiceValuation,
  ServiceValuationBody,
  TreatmentDetails,
  TreatmentDetailsDoneBody,
  TreatmentHeader,
  TreatmentsPage,
} from '@/features/treatments/data/records';
import { act, creator, type Failure, failure, is, named, types } from '../kit';
import type { UpdateNotice } from '../updateNotice';

/** `idFilter` is the patient whose treatments are asked for, `IdUsuario` the user who asks. Days are written DD/MM/YYYY. */
type ListParams = { IdUsuario: number; idFilter: number; startDate: string; endDate: string };
export type TreatmentsAnswer = Answer<TreatmentsPage<MyTreatment> | null>;

export const MyTreatmentsActions = types('myTreatments', {
  MyTreatments: is<number>(),
  MyTreatmentsSuccess: is<TreatmentsAnswer>(),
  MyTreatmentsError: is<Failure>(),
  MyTreatmentsPending: is<ListParams>('MY_TREATMENTS_PEMDING'),
  MyTreatmentsPendingSuccess: is<TreatmentsAnswer>('MY_TREATMENTS_PEMDING_SUCCESS'),
  MyTreatmentsPendingError: is<Failure>('MY_TREATMENTS_PEMDING_ERROR'),
  MyTreatmentsPendingForHome: is<number, MyTreatmentDetailsByService[]>('MY_TREATMENTS_PEMDING_FOR_HOME'),
  MyTreatmentsPendingSuccessForHome: is<MyTreatmentDetailsByService[]>('MY_TREATMENTS_PEMDING_SUCCESS_FOR_HOME'),
  MyTreatmentsPendingErrorForHome: is<Failure>('MY_TREATMENTS_PEMDING_ERROR_FOR_HOME'),
  MyTreatmentsDone: is<ListParams>(),
  MyTreatmentsDoneSuccess: is<TreatmentsAnswer>(),
  MyTreatmentsDoneError: is<Failure>(),
  MyTreatmentDetailsById: is<number>('MY_TREATMENTS_DETAILS_BY_ID'),
  MyTreatmentDetailsByIdSuccess: is<Detail>('MY_TREATMENTS_DETAILS_BY_ID_SUCCESS'),
  MyTreatmentDetailsByIdError: is<Failure>('MY_TREATMENTS_DETAILS_BY_ID_ERROR'),
  MyTreatmentCurrentHeader: is<TreatmentHeader>('MY_TREATMENTS_CURRENT_HEADER'),
  MyTreatmentCurrentHeaderClear: is<object>('MY_TREATMENTS_CURRENT_HEADER_CLEAR'),
  InitialTreatmentId: is<object>(),
  CurrentTreatmentId: is<number>(),
  InitialTreatmentDetails: is<object>(),
  CurrentTreatmentDetails: is<TreatmentDetails>(),
  MyTreatmentCurrentSessionInit: is<object>(),
  MyTreatmentCurrentSession: is<number>(),
  MyTreatmentServiceValuation: is<{ idTratamiento: number; body: ServiceValuationBody }>(
    'MY_TREATMENTS_SERVICE_VALUATION',
  ),
  MyTreatmentServiceValuationSuccess: is<ServiceValuation>('MY_TREATMENTS_SERVICE_VALUATION_SUCCESS'),
  MyTreatmentServiceValuationError: is<Failure>('MY_TREATMENTS_SERVICE_VALUATION_ERROR'),
  MyTreatmentDetailsAsPerformed: is<{ origenTransaccion: string; body: TreatmentDetailsDoneBody }>(),
  MyTreatmentDetailsAsPerformedSuccess: is<Answer>(),
  MyTreatmentDetailsAsPerformedError: is<Failure>(),
  MytreatmentUpdateInitial: is<object>('MY_TREATMENT_UPDATE_INITIAL'),
  MytreatmentUpdateCurrent: is<boolean>('MY_TREATMENT_UPDATE_CURRENT'),
  MytreatmentcompatibleTreatment: is<CompatibleTreatmentParams>('MY_TREATMENT_COMPATIBLE_TREATMENT'),
  MytreatmentcompatibleTreatmentSuccess: is<CompatibleTreatment | null>('MY_TREATMENT_COMPATIBLE_TREATMENT_SUCCESS'),
  MytreatmentcompatibleTreatmentError: is<Failure>('MY_TREATMENT_COMPATIBLE_TREATMENT_ERROR'),
  MytreatmentCompatibleTreatmentClear: is<object>('MY_TREATMENT_COMPATIBLE_TREATMENT_CLEAR'),
  MytreatmentSetCompatibleTreatment: is<Partial<CompatibleTreatment>>('MY_TREATMENT_SET_COMPATIBLE_TREATMENT'),
  PutMyTreatmentServiceValuation: is<{ idTratamiento: number; body: PutServiceValuationBody }>(),
  PutMyTreatmentServiceValuationSuccess: is<ServiceValuation>(),
  PutMyTreatmentServiceValuationError: is<Failure>(),
  MyTreatmentDetailsByIdFromNotifications: is<Partial<Detail> | null>('MY_TREATMENTS_DETAILS_BY_ID_FROM_NOTIFICATIONS'),
  UpdateShowModalUpdateApp: is<UpdateNotice>(),
  MyTreatmentSetNull: is<unknown>(),
});
const T = MyTreatmentsActions;

export const MyTreatments = creator(T.MyTreatments);
export const MyTreatmentsSuccess = creator(T.MyTreatmentsSuccess);
export const MyTreatmentsError = failure(T.MyTreatmentsError);
export const MyTreatmentsPending = named(T.MyTreatmentsPending, 'IdUsuario', 'idFilter', 'startDate', 'endDate');
export const MyTreatmentsPendingSuccess = creator(T.MyTreatmentsPendingSuccess);
export const MyTreatmentsPendingError = failure(T.MyTreatmentsPendingError);
export const MyTreatmentsPendingForHome = creator(T.MyTreatmentsPendingForHome);
export const MyTreatmentsPendingSuccessForHome = creator(T.MyTreatmentsPendingSuccessForHome);
export const MyTreatmentsPendingErrorForHome = failure(T.MyTreatmentsPendingErrorForHome);
export const MyTreatmentsDone = named(T.MyTreatmentsDone, 'IdUsuario', 'idFilter', 'startDate', 'endDate');
export const MyTreatmentsDoneSuccess = creator(T.MyTreatmentsDoneSuccess);
export const MyTreatmentsDoneError = failure(T.MyTreatmentsDoneError);
export const MyTreatmentDetailsById = creator(T.MyTreatmentDetailsById);
export const MyTreatmentDetailsByIdSuccess = creator(T.MyTreatmentDetailsByIdSuccess);
export const MyTreatmentDetailsByIdError = failure(T.MyTreatmentDetailsByIdError);
export const MytreatmentCurrentHeader = creator(T.MyTreatmentCurrentHeader);
export const MytreatmentCurrentHeaderClear = () => act(T.MyTreatmentCurrentHeaderClear, {});
export const InitialTreatmentId = () => act(T.InitialTreatmentId, {});
export const CurrentTreatmentId = creator(T.CurrentTreatmentId);
export const InitialTreatmentDetails = () => act(T.InitialTreatmentDetails, {});
export const CurrentTreatmentDetails = creator(T.CurrentTreatmentDetails);
export const MyTreatmentCurrentSessionInit = () => act(T.MyTreatmentCurrentSessionInit, {});
export const MyTreatmentCurrentSession = creator(T.MyTreatmentCurrentSession);
export const MyTreatmentServiceValuation = named(T.MyTreatmentServiceValuation, 'idTratamiento', 'body');
export const MyTreatmentServiceValuationSuccess = creator(T.MyTreatmentServiceValuationSuccess);
export const MyTreatmentServiceValuationError = failure(T.MyTreatmentServiceValuationError);
export const MyTreatmentDetailsAsPerformed = named(T.MyTreatmentDetailsAsPerformed, 'origenTransaccion', 'body');
export const MyTreatmentDetailsAsPerformedSuccess = creator(T.MyTreatmentDetailsAsPerformedSuccess);
export const MyTreatmentDetailsAsPerformedError = failure(T.MyTreatmentDetailsAsPerformedError);
export const MytreatmentUpdateInitial = () => act(T.MytreatmentUpdateInitial, {});
export const MytreatmentUpdateCurrent = creator(T.MytreatmentUpdateCurrent);
export const MytreatmentCompatibleTreatment = named(
  T.MytreatmentcompatibleTreatment,
  'codigoEmpresa',
  'idPaciente',
  'codigoPrestacion',
  'codigoServicio',
  'codigoConvenio',
  'idPacienteFiltrar',
  'esOdonto',
);
export const MytreatmentCompatibleTreatmentSuccess = creator(T.MytreatmentcompatibleTreatmentSuccess);
export const MytreatmentCompatibleTreatmentError = failure(T.MytreatmentcompatibleTreatmentError);
export const MytreatmentCompatibleTreatmentClear = () => act(T.MytreatmentCompatibleTreatmentClear, {});
export const MytreatmentSetCompatibleTreatment = creator(T.MytreatmentSetCompatibleTreatment);
export const PutMyTreatmentServiceValuation = named(T.PutMyTreatmentServiceValuation, 'idTratamiento', 'body');
export const PutMyTreatmentServiceValuationSuccess = creator(T.PutMyTreatmentServiceValuationSuccess);
export const PutMyTreatmentServiceValuationError = failure(T.PutMyTreatmentServiceValuationError);
export const MyTreatmentDetailsByIdFromNotifications = creator(T.MyTreatmentDetailsByIdFromNotifications);
export const updateShowModalUpdateApp = named(T.UpdateShowModalUpdateApp, 'showModal', 'isVersionUpdate');
export const SetTreatmentNull = creator(T.MyTreatmentSetNull);

/** The answer of a patient who has none. */
export const emptyCompatibleTreatment: CompatibleTreatment = {
  codigoTratamiento: null,
  codigoEspecialidad: null,
  nombreEspecialidad: null,
  fechaTratamiento: null,
  totalTratamientoRealizados: null,
  totalTratamientoEnviados: null,
  porcentajeAvanceTratamiento: null,
  lineaDetalleTratamiento: null,
  codigoEmpresaOrden: null,
  numeroOrden: null,
  lineaDetalleOrden: null,
  esSeleccion: null,
  nombrePaciente: null,
  nombreMedico: null,
  nombreConvenio: null,
  secuenciaAtenciones: null,
};
