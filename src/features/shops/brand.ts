import { type ListSubTypeV2, ListSubTypeV2 as SubType, StoreTypeV3 } from '@/api/schema/enums';
import { useIsRiloRunningAgainstDKM } from '@/app/configuration/useDebug';
import { DKM_LIST_NAME, RILO_LIST_NAME } from '@/app/configuration/appConstants';
import {
  useDkmListId,
  useDKMOnboardingCarouselScreens,
  useRiloListId,
  useRiloOnboardingCarouselScreens,
} from '@/features/lists';
import {
  useDKMChangePreferredStore,
  useDKMOnboarding,
  useDKMPreferredStore,
  useRiloChangePreferredStore,
  useRiloOnboarding,
  useRiloPreferredStore,
} from '@/features/stores';
import {
  imageDkmPreferredStoreSelection,
  imageRiloPreferredStoreSelection,
} from '@/theme/illustrations/pictures';

const DKM = {
  name: 'dkm',
  storeType: StoreTypeV3.Harvel,
  list: { name: DKM_LIST_NAME, subType: SubType.Dkm as ListSubTypeV2 },
  image: imageDkmPreferredStoreSelection,
  navigator: 'MODAL_DKM_STORE_NAVIGATOR',
  screens: {
    info: 'DKM_STORE_INFO_SCREEN',
    finder: 'DKM_STORE_FINDER_SCREEN',
    result: 'DKM_STORE_RESULT_SCREEN',
    detail: 'DKM_STORE_DETAIL_SCREEN',
  },
} as const;

const RILO = {
  name: 'rilo',
  storeType: StoreTypeV3.Rilo,
  list: { name: RILO_LIST_NAME, subType: SubType.Rilo as ListSubTypeV2 },
  image: imageRiloPreferredStoreSelection,
  navigator: 'MODAL_RILO_STORE_NAVIGATOR',
  screens: {
    info: 'RILO_STORE_INFO_SCREEN',
    finder: 'RILO_STORE_FINDER_SCREEN',
    result: 'RILO_STORE_RESULT_SCREEN',
    detail: 'RILO_STORE_DETAIL_SCREEN',
  },
} as const;

type ListQuery = {
  data: string | undefined;
  isLoading: boolean;
  isError: boolean;
  isPaused: boolean;
  refetch: () => unknown;
};

/** Offline a query waits instead of failing. */
const describeList = ({ data, isLoading, isError, isPaused, refetch }: ListQuery) => ({
  listId: data,
  isListLoading: isLoading,
  hasListFailed: data === undefined && (isError || isPaused),
  refetchList: refetch,
});

/** What the customer has of the main brand, and how its screens are called. */
export function useDkmBrand() {
  const list = useDkmListId();
  const carousel = useDKMOnboardingCarouselScreens();
  const onboarding = useDKMOnboarding();
  return {
    ...DKM,
    /** Whose stores the customer chooses from. */
    offeredStoreType: DKM.storeType,
    preferredStore: useDKMPreferredStore(),
    changePreferredStore: useDKMChangePreferredStore(),
    ...describeList(list),
    carousel: {
      slides: carousel.dkmOnboardingCarouselScreens,
      isDue: carousel.shouldShowDkmOnboardingScreens,
      isLoading: carousel.isLoading,
    },
    completeCarousel: () => onboarding.setIsAEMOnboardingCompleted(true),
    completeOnboarding: () => onboarding.setIsOnboardingCompleted(true),
    heldAction: onboarding.onboardingCompletedCallback,
    holdAction: onboarding.setOnboardingCompletedCallback,
  };
}

/** The same of the second brand. */
export function useRiloBrand() {
  const list = useRiloListId();
  const carousel = useRiloOnboardingCarouselScreens();
  const onboarding = useRiloOnboarding();
  return {
    ...RILO,
    offeredStoreType: useIsRiloRunningAgainstDKM() ? DKM.storeType : RILO.storeType,
    preferredStore: useRiloPreferredStore(),
    changePreferredStore: useRiloChangePreferredStore(),
    ...describeList(list),
    carousel: {
      slides: carousel.riloOnboardingCarouselScreens,
      isDue: carousel.shouldShowRiloOnboardingScreens,
      isLoading: carousel.isLoading,
    },
    completeCarousel: () => onboarding.setIsRiloAEMOnboardingCompleted(true),
    completeOnboarding: () => onboarding.setIsRiloOnboardingCompleted(true),
    heldAction: onboarding.riloOnboardingCompletedCallback,
    holdAction: onboarding.setRiloOnboardingCompletedCallback,
  };
}

export type Brand = ReturnType<typeof useDkmBrand> | ReturnType<typeof useRiloBrand>;
