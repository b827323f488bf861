import { usePektoBasketContextShopName } from '@/features/ecommerce/basket';
import { PektoActionBanner } from '@/features/ecommerce/orders';

type Props = { title: string | null; image: string | null; link: string | null };

/** It may lead to another page of this kind. */
export function PektoLandingPageImage(banner: Props) {
  return usePektoBasketContextShopName() ? <PektoActionBanner banner={banner} /> : null;
}
