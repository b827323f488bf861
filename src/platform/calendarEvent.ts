/** Both moments as ISO texts. */
export type CalendarEvent = { title: string; startDate: string; endDate: string };

/** `closed`: not kept, or the system doesn't tell. */
export type CalendarOutcome = 'saved' | 'closed';
