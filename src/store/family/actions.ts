import type {
  Familiar,
  FamiliarQuery,
  FamPutParams,
  Kinship,
  OneFamiliar,
  PostFamiliarParams,
} from '@/features/family/data/records';
import { act, creator, type Failure, failure, is, named, types } from '../kit';

/** Who is signed in: his identification number, never a password. */
type User = { identificacion: string };
/** The patient that bookings and payments are for, as far as the screen that chose him knows him. */
export type SelectedPatient = Partial<Familiar>;

export const FamilyGroupActions = types('familyGroup', {
  FamilyGroup: is<User>(),
  FamilyGroupSuccess: is<{ familiarList: Familiar[] }>(),
  FamilyGroupError: is<Failure>(),
  FamilyGroupClear: is<object>(),
  DelFamilyGroup: is<{ idRelation: string; credentials: User }, string>(),
  DelFamilyGroupSuccess: is<string>(),
  GetFamiliar: is<FamiliarQuery>(),
  GetFamiliarSuccess: is<{ gettedFamiliar: OneFamiliar[] }>(),
  GetFamiliarError: is<Failure>(),
  EmptyGetFamiliar: is<object>(),
  GetKinships: is<object>(),
  GetKinshipsSuccess: is<{ parentescos: Kinship[] }>(),
  PostFamiliar: is<{ params: PostFamiliarParams; credentials: User }, string>(),
  SetFamiliar: is<SelectedPatient | null>('SET_FAMILIAR_SUCCESS'),
  PutFamiliar: is<{ params: FamPutParams; credentials: User }, string>('PUT_FAMILIAR_SUCCESS'),
  UpdateNewVariable: is<string>(),
  UpdateSelectFamiliar: is<SelectedPatient>(),
});

export const familyGroup = creator(FamilyGroupActions.FamilyGroup);
export const familyGroupSuccess = creator(FamilyGroupActions.FamilyGroupSuccess);
export const familyGroupFailure = failure(FamilyGroupActions.FamilyGroupError);
/** Forgets the whole group, the selected patient included. */
export const familyGroupClear = () => act(FamilyGroupActions.FamilyGroupClear, {});
export const delFamilyGroup = named(FamilyGroupActions.DelFamilyGroup, 'idRelation', 'credentials');
/** The result of every accepted change of the group: the text that says so. */
export const delFamilyGroupSuccess = creator(FamilyGroupActions.DelFamilyGroupSuccess);
export const getFamiliar = creator(FamilyGroupActions.GetFamiliar);
export const getFamiliarSuccess = creator(FamilyGroupActions.GetFamiliarSuccess);
export const getFamiliarError = failure(FamilyGroupActions.GetFamiliarError);
export const emptyGetFamiliar = () => act(FamilyGroupActions.EmptyGetFamiliar, {});
export const getKinships = () => act(FamilyGroupActions.GetKinships, {});
export const getKinshipsSuccess = creator(FamilyGroupActions.GetKinshipsSuccess);
export const postFamiliar = named(FamilyGroupActions.PostFamiliar, 'params', 'credentials');
export const setFamiliar = creator(FamilyGroupActions.SetFamiliar);
export const putFamiliar = named(FamilyGroupActions.PutFamiliar, 'params', 'credentials');
/** The modality of the booking under way: "S" virtual, "N" in person. */
export const updateNewVariable = creator(FamilyGroupActions.UpdateNewVariable);
export const updateSelectFamiliar = creator(FamilyGroupActions.UpdateSelectFamiliar);

export type PatientFilter = {
  numeroIdentificacion: string;
  tipoIdentificacion: number;
  paciente: string;
  numeroPaciente: string;
  parentesco: string;
  familiar: Familiar | null;
  /** Days as DD/MM/YYYY, or "". */
  desde: string;
  hasta: string;
};

export const FilterPacienceActions = types('filterPacience', {
  InitiateFilterPacience: is<object>(),
  KeepDataFilterPacience: is<Partial<PatientFilter>>('KEEP_IDENTIFICATION'),
});

export const initiateFilterPacience = () => act(FilterPacienceActions.InitiateFilterPacience, {});
export const keepFilterPacience = creator(FilterPacienceActions.KeepDataFilterPacience);
