const WEEK = [
  'Monday',
  'Tuesday',
  'Wednesday',
  'Thursday',
  'Friday',
  'Saturday',
  'Sunday',
] as const;

type Hours = {
  readonly [Field in `${'label' | 'startHour' | 'endHour'}${(typeof WEEK)[number]}`]?:
    | string
    | null;
};

/** From Monday on. A day without a beginning or an end is closed. */
export const getOpeningHours = (hours: Hours, now: Date) =>
  WEEK.map((day, index) => ({
    dayKey: hours[`label${day}`] ?? '',
    // Without the seconds.
    openHour: hours[`startHour${day}`]?.slice(0, 5) ?? '',
    closeHour: hours[`endHour${day}`]?.slice(0, 5) ?? '',
    isToday: now.getDay() === (index + 1) % 7,
  }));
