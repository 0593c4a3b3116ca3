import * as v from 'valibot';
import { envelope, flag, list, number, object, optional, reader, text } from '@/core/schema';

/** The servers' numbers for what a phone can measure. */
export const IndicatorId = {
  height: 1,
  weight: 2,
  steps: 3,
  distance: 4,
  heartRate: 5,
  calories: 7,
  activeEnergy: 9,
  basalEnergy: 10,
  dateOfBirth: 12,
  bodyMassIndex: 13,
  biologicalSex: 14,
  bloodType: 15,
  sleep: 16,
} as const;

export const GenericPayloadScheme = envelope(text);
export const DtoToGenericPayload = reader(GenericPayloadScheme);

const GoalScheme = object({ id: number, descripcion: text, valor: number });
export type Goal = v.InferOutput<typeof GoalScheme>;
export const GoalPayloadScheme = envelope(v.array(GoalScheme));
export const DtoToGoalPayload = reader(GoalPayloadScheme);

const IndicatorsScheme = object({
  id: number,
  nombre: text,
  /** Whether the value is yesterday's. */
  offline: flag,
  /** As it is to be shown. */
  valorTotal: text,
  meta: optional(GoalScheme),
  porcentajeMeta: number,
});
export type Indicators = v.InferOutput<typeof IndicatorsScheme>;
export const IndicatorsPayloadScheme = envelope(v.array(IndicatorsScheme));
export const DtoToIndicatorsPayload = reader(IndicatorsPayloadScheme);

const ValuesScheme = object({ fecha: text, valorNumerico: number, valorConFormato: text });
export type IndicatorValues = v.InferOutput<typeof ValuesScheme>;

const period = {
  /** The total of steps, the average of anything else. */
  valorTotal: text,
  totalDias: number,
  diasMetasCumplidas: number,
  valores: v.array(ValuesScheme),
};
const WeeklyIndicatorScheme = object({ semana: text, ...period });
export type WeeklyIndicators = v.InferOutput<typeof WeeklyIndicatorScheme>;
export const WeeklyIndicatorPayloadScheme = envelope(WeeklyIndicatorScheme);
export const DtoToWeeklyIndicatorPayload = reader(WeeklyIndicatorPayloadScheme);

const MonthlyIndicatorScheme = object({ mes: text, ...period });
export type MonthlyIndicators = v.InferOutput<typeof MonthlyIndicatorScheme>;
export const MonthlyIndicatorPayloadScheme = envelope(MonthlyIndicatorScheme);
export const DtoToMonthlyIndicatorPayload = reader(MonthlyIndicatorPayloadScheme);

const LastIndicatorsScheme = object({
  fechaUltimaSync: text,
  /** "S" lets the phone upload. */
  aplicaSync: text,
  /** From when each indicator is to be read. */
  indicadores: list(object({ id: number, fechaInicioSync: text })),
});
export type LastIndicators = v.InferOutput<typeof LastIndicatorsScheme>;
export const LastIndicatorsPayloadScheme = envelope(v.optional(LastIndicatorsScheme, {}));
export const DtoToLastIndicatorsPayload = reader(LastIndicatorsPayloadScheme);

export type IndicatorPeriodParams = { idIndicador: number; identificacionPaciente: string; fecha: string };

/** One reading, as it is uploaded. */
export type IndicatorRecord = {
  id: number;
  valor: number | string | object[];
  medida: string;
  fecha: string;
  descripcion: string;
};

/** The phone and the user that an upload comes from. */
export type Sender = {
  plataforma: string;
  version: string;
  tipoIdentificacion: number | null;
  numeroIdentificacion: string | null;
  nombreUsuario: string | null;
};
export type PatientIndicators = Sender & { indicadores: IndicatorRecord[] };
export type GarminLink = Sender & { userAccessToken: string; userAccessTokenSecret: string };
