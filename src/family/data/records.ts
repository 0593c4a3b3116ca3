/** A member of the user's family group. The first one is the user himself. */
export type Familiar = {
  ciudad: string | null;
  codigoParentesco: number | null;
  correo: string | null;
  direccion: string | null;
  edad: string | null;
  esAdmin: string | null;
  fechaNacimiento: string | null;
  genero: string | null;
  idPersona: string | null;
  idRelacion: string | null;
  motivoObligatorio: string | null;
  numeroIdentificacion: string;
  numeroPaciente: string | null;
  parentesco: string | null;
  primerApellido: string;
  primerNombre: string;
  segundoApellido: string | null;
  segundoNombre: string | null;
  telefono: string | null;
  tipoIdentificacion: number;
  nombrePaciente?: string | null;
};
/** A person found by the number of his document; whoever isn't in a group yet has no kinship. */
export type OneFamiliar = Omit<Familiar, 'parentesco'> & { parentesco: number | null };
export type Kinship = { codigoParentesco: number; descripcion: string };

export type FamiliarQuery = { codigoUsuario: string; numeroIdentificacion: string; tipoIdentificacion: number };
export type PostFamiliarParams = FamiliarQuery & { codigoParentesco: number };
export type FamPutParams = { esAdmin: string; codigoParentesco: string; idRelacion: string };
