import * as Device from 'expo-device';
import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location';

export type Position = { latitude: number; longitude: number };

/** `balanced` is good to a hundred metres, comes sooner and needs less power. */
export type PositionAccuracy = 'highest' | 'balanced';

const ACCURACIES = { highest: Accuracy.Highest, balanced: Accuracy.Balanced };

/** Nobody moves far in a minute, and the last position is there at once. */
const RECENT = { maxAge: 60_000, requiredAccuracy: 200 };

export type PositionOptions = {
  /** Of this moment: for whoever stands at a pump, a minute ago is another one. */
  isFresh?: boolean;
};

/** Needs the permission. Fails when the device can't tell. */
export async function getPosition(
  accuracy: PositionAccuracy,
  { isFresh = false }: PositionOptions = {},
): Promise<Position> {
  const known = isFresh ? null : await getLastKnownPositionAsync(RECENT).catch(() => null);
  const { coords } = known ?? (await getCurrentPositionAsync({ accuracy: ACCURACIES[accuracy] }));
  return { latitude: coords.latitude, longitude: coords.longitude };
}

export const isEmulator = () => !Device.isDevice;
