type Value = string | null | undefined | false;

/** A line for everything that is known. */
export const listLines = (facts: readonly (readonly [label: string, value: Value])[]): string[] =>
  facts.flatMap(([label, value]) => (value ? [`  • ${label}: ${value}`] : []));

type Handover = {
  timeSlotDate?: string | null;
  timeSlotStart?: string | null;
  timeSlotEnd?: string | null;
};

export const describeHandover = ({ timeSlotDate, timeSlotStart, timeSlotEnd }: Handover) =>
  timeSlotDate && timeSlotStart && timeSlotEnd
    ? `on ${timeSlotDate} between ${timeSlotStart} - ${timeSlotEnd}`
    : 'not yet chosen';
