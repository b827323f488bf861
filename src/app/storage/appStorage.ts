import { StorageService } from './StorageService';

/** Plain storage: the app's own state and settings. No secrets, nothing that names the customer. */
export const AppStorage = new StorageService('AppStorage');
