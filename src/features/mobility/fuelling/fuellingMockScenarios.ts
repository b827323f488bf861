import type { FuelPump } from './fuelPump';

/** What developers can choose in place of a pump. The back end then gives the answers that belong to it. */
export const FuellingMockScenarios = {
  START_IN_USE: 'start-fueling-inuse',
  START_TECH_PROBLEM: 'start-fueling-techproblem',
  STATUS_CANCELLED: 'STATUS_CANCELLED',
  STATUS_LONG_SESSION: 'STATUS_LONG_SESSION',
  STATUS_SHORT_SESSION: 'STATUS_SHORT_SESSION',
} as const;

const START_SUCCESS = 'start-fueling-success';
const READY = 'fueling-readytostart';
const IN_PROGRESS = 'fueling-inprogress';
const COMPLETED = 'fueling-completed';

/** Of the sessions that do start: one answer for each time that the app asks. */
const STATUSES: Record<string, readonly string[]> = {
  [FuellingMockScenarios.STATUS_LONG_SESSION]: [
    READY,
    READY,
    ...Array.from({ length: 8 }, () => IN_PROGRESS),
    COMPLETED,
  ],
  [FuellingMockScenarios.STATUS_SHORT_SESSION]: [READY, IN_PROGRESS, IN_PROGRESS, COMPLETED],
  [FuellingMockScenarios.STATUS_CANCELLED]: ['fueling-canceled'],
};

const pump = (id: string, label: string): FuelPump => ({ id, label });

export const mockedFuelPumpList: readonly FuelPump[] = [
  pump(FuellingMockScenarios.STATUS_LONG_SESSION, 'Long'),
  pump(FuellingMockScenarios.STATUS_SHORT_SESSION, 'Short'),
  pump(FuellingMockScenarios.STATUS_CANCELLED, 'Cancelled'),
  pump(FuellingMockScenarios.START_IN_USE, 'In use'),
  pump(FuellingMockScenarios.START_TECH_PROBLEM, 'Problem'),
];

/** The header by which the back end knows what to answer; none for real pumps. */
export function getStartHeaders(pumpId: string): Record<string, string> {
  if (pumpId in STATUSES) return { Prefer: START_SUCCESS };
  return mockedFuelPumpList.some(({ id }) => id === pumpId) ? { Prefer: pumpId } : {};
}

const asked = new Map<string, number>();

/** The same for the next question about a session. */
export function takeStatusHeaders(transactionId: string): Record<string, string> {
  const count = asked.get(transactionId) ?? 0;
  const status = STATUSES[transactionId]?.[count];
  if (!status) return {};
  asked.set(transactionId, count + 1);
  return { Prefer: status };
}

/** Each session begins with its first answer. */
export const resetMockGenerators = () => asked.clear();
