/*
 * Builds the keys under which answers about stores, places and products are cached. Whoever reads
 * or writes an answer has to use the same function with equal variables, as
 * `showChosenPlaceAtOnce` does when it fills in an answer for another query to find. The
 * preferred-store keys carry the type of their answer and aren't marked as language-aware.
 */
import type {
  CustomerPreferencesQuery,
  GetPlaceByBranchAndPlaceTypeQueryVariables,
  GetPlaceByPlaceIdQueryVariables,
  GetPlaceCrowdIndicatorQueryVariables,
  GetPlacesQueryVariables,
} from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

/** For answers in the app's language. Without variables: the beginning of all keys of this name. */
const keyOf =
  <Variables extends object = object>(name: string) =>
  (variables?: Variables) =>
    createQueryKey({ name, languageAware: true, variables });

/** The main brand's answers. Those about products carry the store's place id in their variables. */
export const DKM_KEYS = {
  preferredStore: createQueryKey<CustomerPreferencesQuery>({ name: 'dkmPreferredStore' }),
  aemData: createQueryKey({ name: 'dkmAemData', languageAware: true }),
  promotionsFolderBanners: createQueryKey({
    name: 'dkmPromotionsFolderBanners',
    languageAware: true,
  }),
  transversalListToDkmList: createQueryKey({
    name: 'transversalListToDkmList',
    languageAware: true,
  }),
  productsByCategory: keyOf('dkmProductsByCategory'),
  productSearch: keyOf('dkmProductSearch'),
  productDetail: keyOf('dkmProductDetail'),
  mediaBannerProducts: keyOf('dkmMediaBannerProducts'),
  searchProductsFacets: keyOf('dkmSearchProductsFacets'),
  thematicSwimlanes: keyOf('dkmThematicSwimlanes'),
};

/**
 * Names of their own keep these answers apart from the main brand's, even when the variables are
 * equal.
 */
export const RILO_KEYS = {
  preferredStore: createQueryKey<CustomerPreferencesQuery>({ name: 'riloPreferredStore' }),
  productSearch: keyOf('riloProductSearch'),
  productDetail: keyOf('riloProductDetail'),
};

/**
 * One place can be cached twice, by its place id and by its branch with the place type. Writing
 * one entry leaves the other as it was.
 */
export const PLACES_KEYS = {
  placeDetail: keyOf<GetPlaceByPlaceIdQueryVariables>('placeDetail'),
  placeDetailByBranchAndPlaceType: keyOf<GetPlaceByBranchAndPlaceTypeQueryVariables>(
    'placeDetailByBranchAndPlaceType',
  ),
  placeCrowdIndicator: keyOf<GetPlaceCrowdIndicatorQueryVariables>('placeCrowdIndicator'),
  places: keyOf<GetPlacesQueryVariables>('places'),
};
