/** Stations that developers can pretend to stand at. */
export const FUELLING_MOCK_STATIONS = {
  HarvelMockedStation: 'HarvelMockedStation',
  Velmoor: 'Velmoor',
} as const;

export type FuellingMockStation = keyof typeof FUELLING_MOCK_STATIONS;
