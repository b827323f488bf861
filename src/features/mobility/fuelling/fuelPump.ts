import type { GetFuellingPumpsOverviewQuery } from '@/api/schema';

type Details = NonNullable<GetFuellingPumpsOverviewQuery['energyStationDetails']>;

export type FuelStationDetails = Extract<Details, { __typename: 'FuelLocationDetails' }>;

export type FuelPump = NonNullable<FuelStationDetails['pumps']>[number];
