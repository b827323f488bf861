import { replaceEqualDeep } from '@tanstack/react-query';
import { createStore } from 'zustand';
import { EnergyType } from '@/api/schema/enums';
import { getEnergyStationIdentification, type Station } from './station';

type Directory = Record<EnergyType, readonly Station[]>;

/**
 * Every station seen since the app was opened, by type and in the order in which they came: the map keeps what it has
 * shown. While nothing about them changes the lists stay the same, and no marker is sorted or drawn anew.
 */
export const stationDirectory = createStore<Directory>(() => ({
  [EnergyType.Fuel]: [],
  [EnergyType.Charge]: [],
}));

export function rememberStations(seen: readonly Station[]) {
  stationDirectory.setState((known) => ({
    [EnergyType.Fuel]: merge(known, EnergyType.Fuel, seen),
    [EnergyType.Charge]: merge(known, EnergyType.Charge, seen),
  }));
}

function merge(known: Directory, type: EnergyType, seen: readonly Station[]): readonly Station[] {
  const stations = new Map(known[type].map((station) => [station.id, station]));
  for (const station of seen) {
    if (getEnergyStationIdentification(station).energyType === type)
      stations.set(station.id, station);
  }
  return replaceEqualDeep(known[type], [...stations.values()]);
}
