import { CountryCode } from '@/api/schema/enums';
import { useStore } from '@/app/store/useStore';

/** In the order in which the customer chooses from them. */
export const SUPPORTED_APP_COUNTRIES = [CountryCode.Be, CountryCode.Fr] as const;

/** For code outside screens. */
export const appCountryFromStore = () => useStore.getState().appCountry;

export const useAppCountry = () => useStore((state) => state.appCountry);
export const useAppCountryStatus = () => useStore((state) => state.appCountryStatus);
export const useSetPreferredAppCountry = () => useStore((state) => state.setPreferredAppCountry);
