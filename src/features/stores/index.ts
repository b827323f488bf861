export { useDKMPreferredStorePreference } from './data/useDKMPreferredStorePreference';
