/**
 * `denied`: not granted, and asking is still possible. `blocked`: refused for good.
 * `limited`: granted in part. `unavailable`: the device has no such thing.
 */
export type PermissionResult = 'unavailable' | 'denied' | 'blocked' | 'granted' | 'limited';

/** One permission of the system: look at it, or ask the customer for it. */
export type Permission = {
  check(): Promise<PermissionResult>;
  request(): Promise<PermissionResult>;
};

/** The system's own picker hands over the one photo that was chosen, so there is nothing to ask for. */
export const photoLibraryPermission: Permission = {
  check: async () => 'granted',
  request: async () => 'granted',
};
