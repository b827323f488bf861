import { StorageService } from './StorageService';

/** Plain storage: app state, cached server data, settings. No secrets. */
export const AppStorage = new StorageService('AppStorage');
