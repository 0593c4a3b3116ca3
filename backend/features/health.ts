/*
 * Keeps a diary of daily steps and hours of sleep for each patient and answers with cards, weekly
 * or monthly summaries, goals and upload times. The diaries belong to a world and are keyed by
 * identification number; diaryOf finds or creates one. An upload goes through note into the Maps
 * of days that card and summary later read, so a reading shows in the next answer. Steps and sleep
 * are two objects of one shape, each with its own goals and way of writing a value.
 */
import type { Dayjs } from 'dayjs';
import { now, readDay, today, writeDay, writeNow } from '@/core/dates';
import { type ApiRequest, done, type Endpoints, refuse } from '../server/api';
import { iso } from '../world/agenda';
import { personOf, seeded, type World } from '../world/world';
import { isGarminToken } from './garmin';

/**
 * Ids run on from first: steps take 1 to 10 and sleep 21 to 24. The ranges must not overlap,
 * because a goal is later chosen by its id alone, without naming the indicator.
 */
const goalsFrom = (first: number, values: number[], unit: string) =>
  values.map((valor, i) => ({ id: first + i, descripcion: `${valor} ${unit}`, valor }));

const steps = {
  id: 3,
  nombre: 'Pasos',
  nemonico: 'PASOS',
  abreviaturaMedida: 'pasos',
  goals: goalsFrom(1, [1000, 2000, 3000, 4000, 5000, 6000, 7000, 8000, 9000, 10000], 'pasos'),
  write: (count: number) => String(Math.round(count)),
};
const sleep = {
  id: 16,
  nombre: 'Sueño',
  nemonico: 'SUENO',
  abreviaturaMedida: 'h',
  goals: goalsFrom(21, [6, 7, 8, 9], 'horas'),
  // Rounds to whole minutes before splitting, so 7.999 hours is 480 minutes and reads 8h0min, not
  // 7h60min.
  write: (hours: number) => `${Math.floor(Math.round(hours * 60) / 60)}h${Math.round(hours * 60) % 60}min`,
};
type Indicator = typeof steps;
const indicators = [steps, sleep];
/**
 * Number() lets the text of a path match a numeric id. Callers use the result at once, so refuse
 * must not return.
 */
const indicatorOf = (id: unknown) =>
  indicators.find((one) => one.id === Number(id)) ?? refuse(404, 'No conocemos este indicador.');

/**
 * Days are keyed by their ISO text, with steps or hours as the value. The goal stays null until
 * the patient picks one.
 */
type Series = { days: Map<string, number>; goal: Indicator['goals'][number] | null };
type Diary = { series: Map<Indicator, Series>; lastUpload: string };

/**
 * The indicator objects themselves are the keys, so a lookup needs the very same steps or sleep
 * object, not a copy. Their order in indicators is the order of the cards.
 */
const newDiary = (): Diary => ({
  series: new Map(indicators.map((one) => [one, { days: new Map(), goal: null }])),
  lastUpload: '',
});

/** Ana has measured until yesterday. Everybody else begins with nothing. */
const diaries = seeded(() => {
  const ana = newDiary();
  // Fills 45 days counting back from yesterday; today stays unmeasured.
  const history = (value: (daysAgo: number) => number) =>
    new Map(Array.from({ length: 45 }, (_, i) => [iso(today().subtract(i + 1, 'day')), value(i + 1)]));
  // Yesterday gives 3200 + 3970 = 7170 steps, and the day before 3200 + 640 = 3840. The goal at
  // index 5 is 6000.
  ana.series.set(steps, { days: history((ago) => 3200 + ((ago * 3970) % 7300)), goal: steps.goals[5]! });
  // Yields quarter hours from 5.75 to 8.5; yesterday is 5.75 + 5 / 4 = 7 hours, just the goal of
  // 7.
  ana.series.set(sleep, { days: history((ago) => 5.75 + ((ago * 5) % 12) / 4), goal: sleep.goals[1]! });
  return new Map([['0900000001', ana]]);
});

/**
 * The first request for a known patient creates an empty diary, so callers can change what they
 * get back and find it again later. An unknown patient ends in a 404.
 */
const diaryOf = (world: World, patient: unknown) => {
  const { numeroIdentificacion } = personOf(world, patient) ?? refuse(404, 'No encontramos al paciente.');
  if (!diaries(world).has(numeroIdentificacion)) diaries(world).set(numeroIdentificacion, newDiary());
  return diaries(world).get(numeroIdentificacion)!;
};

const card = (indicator: Indicator, { days, goal }: Series) => {
  // Takes goals and write out, so that the rest can be spread into the answer.
  const { goals, write, ...names } = indicator;
  // A phone far to the east is a day ahead.
  const day = [1, 0, -1].map((ahead) => iso(today().add(ahead, 'day'))).find((one) => days.has(one));
  // The day is the first measured one among tomorrow, today and yesterday; older readings are
  // ignored and the card shows 0. A value from yesterday marks the card offline. The percentage
  // may pass 100: 7170 steps against 6000 give 120.
  const value = day ? days.get(day)! : 0;
  return {
    ...names,
    offline: !!day && day < iso(today()),
    valorTotal: write(value),
    meta: goal,
    porcentajeMeta: goal ? Math.round((100 * value) / goal.valor) : 0,
  };
};

const dayOf = ({ query }: ApiRequest) => readDay(query.fecha) ?? refuse(400, 'La fecha no es válida.');

const summary = (world: World, { path }: ApiRequest, first: Dayjs, totalDias: number) => {
  const indicator = indicatorOf(path.indicator);
  const { days, goal } = diaryOf(world, path.patient).series.get(indicator)!;
  // One entry per calendar day, measured or not, so the list has totalDias items; a day without a
  // reading counts as 0.
  const valores = Array.from({ length: totalDias }, (_, i) => {
    const day = first.add(i, 'day');
    const valorNumerico = days.get(iso(day)) ?? 0;
    // Reaching the goal exactly is enough. Without a goal no day counts as reached.
    const metaAlcanzada = !!goal && valorNumerico >= goal.valor;
    return { fecha: writeDay(day), valorNumerico, valorConFormato: indicator.write(valorNumerico), metaAlcanzada };
  });
  // Zeros are left out so that unmeasured days don't pull the average down. Nights of 6 and 8
  // hours in one week give 14 / 2 = 7h0min. Steps are summed instead, and the divisor falls back
  // to 1 when nothing was measured.
  const measured = valores.map((one) => one.valorNumerico).filter(Boolean);
  const total = measured.reduce((sum, value) => sum + value, 0);
  return {
    meta: goal,
    valorTotal: indicator.write(indicator === steps ? total : total / (measured.length || 1)),
    totalDias,
    diasMetasCumplidas: valores.filter((one) => one.metaAlcanzada).length,
    valores,
  };
};

/**
 * For steps valor is a number; for sleep it is a list of sessions.
 */
type Reading = { id: number; valor: unknown; fecha: string };
type Session = { startDate: string; endDate: string };

const note = ({ series }: Diary, { id, valor, fecha }: Reading) => {
  // A later reading for the same day replaces the earlier one. The first ten characters of fecha
  // are the key.
  if (id === steps.id && typeof valor === 'number') series.get(steps)!.days.set(String(fecha).slice(0, 10), valor);
  if (id !== sleep.id || !Array.isArray(valor)) return;
  // Sessions are added up here before the diary is touched, so sending the same night twice
  // replaces its hours rather than doubling them.
  const nights = new Map<string, number>();
  for (const { startDate, endDate } of valor as Session[]) {
    // Sleep counts for the day it ends: a session from 23:00 to 07:00 belongs to the morning.
    const day = iso(now(new Date(endDate)));
    // Milliseconds become hours: 7 h 30 min is 27,000,000 / 3,600,000 = 7.5. A second session
    // ending that day is added.
    nights.set(day, (nights.get(day) ?? 0) + (Date.parse(endDate) - Date.parse(startDate)) / 3_600_000);
  }
  for (const [day, hours] of nights) series.get(sleep)!.days.set(day, hours);
};

export const health = {
  'GET fit/indicadores/paciente/:patient': (world, { path }) =>
    [...diaryOf(world, path.patient).series].map(([indicator, series]) => card(indicator, series)),
  'GET fit/indicadores/:indicator/paciente/:patient/semanal': (world, request) => {
    // Day.js starts a week on the day its locale says, so getting a Monday here depends on the
    // locale in force.
    const monday = dayOf(request).startOf('week');
    const sunday = monday.add(6, 'day');
    return {
      desde: writeDay(monday),
      hasta: writeDay(sunday),
      semana: `${monday.format('D [de] MMMM')} al ${sunday.format('D [de] MMMM')}`,
      ...summary(world, request, monday, 7),
    };
  },
  'GET fit/indicadores/:indicator/paciente/:patient/mensual': (world, request) => {
    const first = dayOf(request).startOf('month');
    return {
      aniomes: first.format('YYYYMM'),
      mes: first.format('MMMM - YYYY'),
      ...summary(world, request, first, first.daysInMonth()),
    };
  },
  'GET fit/indicadores/:indicator/metas': (_, { path }) => indicatorOf(path.indicator).goals,
  'POST fit/pacientes/:patient/meta': (world, { path, body }) => {
    for (const [{ goals }, series] of diaryOf(world, path.patient).series) {
      // The comparison is strict, so the id must arrive as a number. Id 22 matches no step goal
      // and goes on to set the sleep goal of 7 hours.
      const goal = goals.find(({ id }) => id === body.idMetaIndicador);
      if (!goal) continue;
      series.goal = goal;
      return done('Guardamos tu meta.');
    }
    return refuse(400, 'Esta meta no existe.');
  },
  'GET fit/pacientes/:patient/ultimaSincronizacion': (world, { path }) => {
    const { lastUpload } = diaryOf(world, path.patient);
    return {
      fechaUltimaSync: lastUpload,
      aplicaSync: 'S',
      indicadores: indicators.map(({ id }) => ({ id, fechaInicioSync: lastUpload })),
    };
  },
  'POST fit/indicadores/paciente': (world, { body: { numeroIdentificacion, indicadores } }) => {
    const diary = diaryOf(world, numeroIdentificacion);
    if (!Array.isArray(indicadores) || !indicadores.length) refuse(400, 'No recibimos ningún indicador.');
    for (const reading of indicadores) note(diary, reading);
    // Set after the readings are noted, so a refused upload leaves the earlier time in place.
    diary.lastUpload = writeNow();
    return done('Sincronizamos tus indicadores.');
  },
  'POST fit/indicadores/garmin/paciente': (world, { body }) => {
    // Called for its check alone: an unknown patient gets a 404 before the token is looked at.
    diaryOf(world, body.numeroIdentificacion);
    if (!isGarminToken(world, body.userAccessToken, body.userAccessTokenSecret))
      refuse(401, 'Garmin no reconoce esta autorización.');
    return done('Vinculamos tu cuenta de Garmin.');
  },
} satisfies Endpoints;
