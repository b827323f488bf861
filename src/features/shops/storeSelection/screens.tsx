/*
 * Connects the pages of the store choice to the two brands. The exported screens supply the brand,
 * the route's parameters or the texts, and shared components do the rest. The main decision lies
 * in FinderScreen: a chosen place is saved as the preferred store, after which a newcomer goes on
 * to the result page and anyone else leaves the choice. The result screens then take that place
 * from their route parameters.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { type ListedPlace, PlacePage } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useToast } from '@/ui/toasts/useToast';
import { type Brand, useDkmBrand, useRiloBrand } from '../brand';
import { UntilBrandKnown } from '../guards/UntilBrandKnown';
import { StoreFinder } from './StoreFinder';
import { StoreInfoContent } from './StoreInfoContent';
import { StoreResult } from './StoreResult';
import { useStoreNavigation } from './useStoreNavigation';

export const DKMStoreInfoScreen = () => <StoreInfo brand={useDkmBrand()} />;
export const RiloStoreInfoScreen = () => <StoreInfo brand={useRiloBrand()} />;

function StoreInfo({ brand }: { brand: Brand }) {
  const { openFinder } = useStoreNavigation(brand);
  return (
    <UntilBrandKnown brand={brand}>
      <StoreInfoContent brand={brand} onActionButtonPressed={openFinder} />
    </UntilBrandKnown>
  );
}

/**
 * Each brand has its own result route, so the way there is handed over as a callback and
 * FinderScreen needs no route names.
 */
export function DKMStoreFinderScreen() {
  const navigation = useNavigation();
  return (
    <FinderScreen
      brand={useDkmBrand()}
      showResult={(place) => navigation.navigate('DKM_STORE_RESULT_SCREEN', { place })}
    />
  );
}
export function RiloStoreFinderScreen() {
  const navigation = useNavigation();
  return (
    <FinderScreen
      brand={useRiloBrand()}
      showResult={(place) => navigation.navigate('RILO_STORE_RESULT_SCREEN', { place })}
    />
  );
}

type FinderProps = { brand: Brand; showResult: (place: ListedPlace) => void };

function FinderScreen({ brand, showResult }: FinderProps) {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const { leave } = useStoreNavigation(brand);
  const { preferredStorePlace, preferredStoreName, hasPreferredStore } = brand.preferredStore;
  // A ref, because it has to outlast the renders that the save brings about and needn't cause one
  // itself.
  const hasBegun = useRef(false);

  function choose(place: ListedPlace) {
    // A newcomer still needs the brand's list, and stays one until the last page: back from there, another store can
    // be chosen.
    hasBegun.current ||= !hasPreferredStore || !brand.listId;
    // Someone without a store picks one and gets both store and list. Back from the result page,
    // the condition above would be false, but the ref is still true, so the next choice leads to
    // the result page again.
    const isNewcomer = hasBegun.current;
    // The same store is saved again all the same, but without a toast, since nothing has changed
    // for the customer.
    const isOther = place.placeId !== preferredStorePlace?.placeId;
    brand.changePreferredStore({
      ...place,
      previousPreferredStoreName: preferredStoreName,
      // The page doesn't wait for the save: leave() follows right after the call, so the toast may
      // appear when the finder has already gone. Newcomers get the result page instead of a toast.
      onSuccess() {
        if (isNewcomer || !isOther) return;
        showToast({
          text: t(`${brand.name}:Global.ToastSuccessMessage.PreferredStoreSaved`, {
            storeName: place.commercialName ?? '',
          }),
          tracking: { topic: 'preferred store is saved' },
        });
      },
    });
    if (isNewcomer) showResult(place);
    else leave();
  }
  return <StoreFinder brand={brand} onChosen={choose} />;
}

export function DKMStoreResultScreen() {
  const { place } = useRoute<RouteProp<RouteParameters, 'DKM_STORE_RESULT_SCREEN'>>().params;
  return <StoreResult brand={useDkmBrand()} place={place} />;
}
export function RiloStoreResultScreen() {
  const { place } = useRoute<RouteProp<RouteParameters, 'RILO_STORE_RESULT_SCREEN'>>().params;
  return <StoreResult brand={useRiloBrand()} place={place} />;
}

export const DKMStoreDetailScreen = () => (
  <DetailScreen texts="dkm:Stores.StoreFinder.StoreDetail" />
);
export const RiloStoreDetailScreen = () => (
  <DetailScreen texts="rilo:Stores.StoreFinder.StoreDetail" />
);

type DetailProps = {
  texts: 'dkm:Stores.StoreFinder.StoreDetail' | 'rilo:Stores.StoreFinder.StoreDetail';
};

function DetailScreen({ texts }: DetailProps) {
  // Typed as the one brand's route but used for both, so rely only on parameters that both routes
  // carry. openDetail in useStoreNavigation sends the id and the name but no distance, which can
  // therefore be undefined.
  const { placeId, commercialName, distance } =
    useRoute<RouteProp<RouteParameters, 'DKM_STORE_DETAIL_SCREEN'>>().params;
  useNavTitle(commercialName ?? '');
  return <PlacePage placeId={placeId} distance={distance} texts={texts} />;
}
