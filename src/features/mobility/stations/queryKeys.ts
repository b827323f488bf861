import type {
  GetChargingPlugsOverviewQuery,
  GetChargingPlugsOverviewQueryVariables,
  GetEnergyStationQuery,
  GetEnergyStationQueryVariables,
  GetEnergyStationsQuery,
  GetEnergyStationsQueryVariables,
  GetFuellingPumpsOverviewQuery,
  GetFuellingPumpsOverviewQueryVariables,
} from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

export const MOBILITY_ENERGY_STATIONS_KEYS = {
  energyStations: (variables?: GetEnergyStationsQueryVariables) =>
    createQueryKey<GetEnergyStationsQuery>({ name: 'energyStations', variables }),
  energyStation: (variables?: GetEnergyStationQueryVariables) =>
    createQueryKey<GetEnergyStationQuery>({ name: 'energyStation', variables }),
  energyStationFuelDetails: (variables?: GetFuellingPumpsOverviewQueryVariables) =>
    createQueryKey<GetFuellingPumpsOverviewQuery>({ name: 'energyStationFuelDetails', variables }),
  energyStationChargingDetails: (variables?: GetChargingPlugsOverviewQueryVariables) =>
    createQueryKey<GetChargingPlugsOverviewQuery>({
      name: 'energyStationChargingDetails',
      variables,
    }),
};
