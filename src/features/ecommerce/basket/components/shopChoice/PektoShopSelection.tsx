import type { ReactNode } from 'react';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import {
  usePektoBasketContextHasShopSelected,
  usePektoBasketContextIsDefined,
} from '../../data/basketContextSelectors';
import { usePektoBasketContext } from '../../data/usePektoBasketContext';
import { ShopChoice } from './ShopChoice';
import { ShopUnavailable } from './ShopUnavailable';

/** The web shop sells from two shops. Its screens are seen once one of them is chosen. */
export function PektoShopSelection({ children }: { children: ReactNode }) {
  const { isLoading } = usePektoBasketContext();
  const isDefined = usePektoBasketContextIsDefined();
  const hasShop = usePektoBasketContextHasShopSelected();
  if (isLoading) return <ActivityIndicator />;
  if (!isDefined) return <ShopUnavailable isPage />;
  return hasShop ? children : <ShopChoice />;
}
