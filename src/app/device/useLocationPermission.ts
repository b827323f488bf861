/*
 * Gives a screen the status, loading flag and question of `usePermission` for the device's
 * location, tracked as 'geolocation'.
 */
import { locationPermission } from '@/platform/permissions';
import { usePermission } from './usePermission';

export function useLocationPermission() {
  const { status, loading, validate } = usePermission(locationPermission, 'geolocation');
  return { locationPermission: status, loading, validateLocationPermission: validate };
}
