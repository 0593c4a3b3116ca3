/*
 * Turns a weekly or monthly record from the server into what the statistics screen draws. Missing
 * numbers become zero on the way in, so the chart and the ring need no null checks.
 */
import type { MonthlyIndicators, WeeklyIndicators } from '../../data/records';

const weekdays = ['Lun', 'Mar', 'Mié', 'Jue', 'Vie', 'Sáb', 'Dom'];
const intervals = 4;

/** The values of the guide lines from zero up: round, whole numbers, the last at or above the highest bar. */
export const scaleOf = (highest: number) => {
  // The floor of 1 keeps the unit from falling below 1, so the steps stay whole even when no bar
  // has a height.
  const least = Math.max(1, highest / intervals);
  const unit = 10 ** Math.floor(Math.log10(least));
  // Rounds up to one leading digit: 10450 gives a quarter of 2612.5, a unit of 1000, a step of
  // 3000 and an axis that ends at 12000.
  const step = Math.ceil(least / unit) * unit;
  return Array.from({ length: intervals + 1 }, (_, line) => line * step);
};

/** Every seventh day and the last, which displaces a label that it would touch. */
const monthLabels = (days: number) =>
  Array.from({ length: days }, (_, index) => {
    const day = index + 1;
    return day === days || (day % 7 === 0 && days - day > 1) ? String(day) : '';
  });

export type Statistics = ReturnType<typeof statisticsOf>;

export const statisticsOf = (record: WeeklyIndicators | MonthlyIndicators, goal: number) => {
  // Tells the two by the presence of the key, so a week whose name is null is still a week.
  const isWeek = 'semana' in record;
  const [met, days] = [record.diasMetasCumplidas ?? 0, record.totalDias ?? 0];
  const bars = record.valores.map(({ fecha, valorNumerico, valorConFormato }, index) => {
    const value = valorNumerico ?? 0;
    const reached = value >= goal;
    // Without a weekday and a date, the day is called by its number.
    const day = [isWeek && weekdays[index], fecha].filter(Boolean).join(' ') || `Día ${index + 1}`;
    return { value, reached, label: `${day}: ${valorConFormato ?? value}${reached && goal ? ', meta alcanzada' : ''}` };
  });
  // The ring stays at 0 for a period of no days, which would otherwise divide by zero, and stops
  // at 100. A month gets at least as many labels as it has bars, since a bar without a label would
  // have no slot.
  return {
    total: record.valorTotal ?? '0',
    name: isWeek ? (record.semana ?? '1 al 7 semana') : (record.mes ?? 'mes - anio'),
    ring: { progress: days ? Math.min(100, Math.round((met * 100) / days)) : 0, text: `${met}/${days}` },
    chart: {
      bars,
      labels: isWeek ? weekdays : monthLabels(Math.max(days, bars.length)),
      scale: scaleOf(Math.max(0, ...bars.map(({ value }) => value))),
    },
  };
};
