/*
 * Ties the general permission hook to the camera and gives its results names of their own.
 */
import { cameraPermission } from '@/platform/permissions';
import { usePermission } from './usePermission';

export function useCameraPermission() {
  const { status, loading, validate } = usePermission(cameraPermission, 'camera');
  return { cameraPermissionStatus: status, loading, validateCameraPermission: validate };
}
