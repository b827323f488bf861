export { useDKMPreferredStorePreference } from './data/useDKMPreferredStorePreference';
export { getStoreLogoIcon } from './domain/storeLogos';
export { STORE_TYPE_LABELS } from './domain/storeTypeLabels';
