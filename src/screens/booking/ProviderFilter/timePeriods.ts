/** Times of day, as ISO strings on 1 January 1970. They are sent verbatim and never parsed. */
export const timePeriods = {
  any: { startTimeString: null, endTimeString: null },
  morning: { startTimeString: '1970-01-01T07:00:00.000Z', endTimeString: '1970-01-01T11:59:59.999Z' },
  afternoon: { startTimeString: '1970-01-01T12:00:00.000Z', endTimeString: '1970-01-01T16:59:59.999Z' },
  evening: { startTimeString: '1970-01-01T17:00:00.000Z', endTimeString: '1970-01-01T20:00:00.000Z' },
};

export type TimePeriod = keyof typeof timePeriods;

export const PERIOD_NAMES = Object.keys(timePeriods) as TimePeriod[];

export const getTimePeriod = (minStartTime?: string | null) =>
  PERIOD_NAMES.find(period => timePeriods[period].startTimeString === minStartTime) ?? 'any';
