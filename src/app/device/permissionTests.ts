/*
 * Sorts permission results into usable and refused; an undefined result is neither.
 */
import type { PermissionResult } from '@/platform/permissionResult';

export const isPermissionGranted = (result: PermissionResult | undefined) =>
  result === 'granted' || result === 'limited';

export const isPermissionBlocked = (result: PermissionResult | undefined) =>
  result === 'blocked' || result === 'denied';
