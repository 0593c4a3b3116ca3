export type Goal = { id: number | null; descripcion: string | null; valor: number | null };
export type Indicators = {
  id: number | null;
  nombre: string | null;
  nemonico: string | null;
  /** Whether the value is yesterday's. */
  offline: boolean | null;
  valorTotal: string | null;
  abreviaturaMedida: string | null;
  meta: Goal | null;
  porcentajeMeta: number | null;
};
export type IndicatorValues = {
  fecha: string | null;
  valorNumerico: number | null;
  valorConFormato: string | null;
  metaAlcanzada: boolean;
};
export type WeeklyIndicators = { valores: IndicatorValues[] };
export type MonthlyIndicators = { valores: IndicatorValues[] };
export type LastIndicators = {
  fechaUltimaSync: string | null;
  aplicaSync: string | null;
  indicadores: { id: number | null; fechaInicioSync: string | null }[];
};

export type IndicatorPeriodParams = { idIndicador: number; identificacionPaciente: string; fecha: string };
/** The phone and the patient that an upload comes from. */
type Source = {
  plataforma: string;
  version: string;
  tipoIdentificacion: number | null;
  numeroIdentificacion: string | null;
  nombreUsuario: string | null;
};
export type PatientIndicators = Source & {
  indicadores: { id: number; valor: unknown; medida: string; fecha: string; descripcion: string }[];
};
export type GarminLink = Source & { userAccessToken: string; userAccessTokenSecret: string };
