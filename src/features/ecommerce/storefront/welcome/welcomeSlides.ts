import type { ImageSourcePropType } from 'react-native';
import { LanguageType } from '@/api/schema/enums';
import { getLanguageInfo } from '@/app/language/languageInfo';
import type { IconSource } from '@/theme/icons/iconSource';
import {
  imagePektoCarouselCarouselImage_1,
  imagePektoCarouselCarouselImage_2,
  imagePektoCarouselCarouselImage_3,
  imagePektoCarouselCarouselImage_4,
  imagePektoCarouselCarouselImage_5Fr,
  imagePektoCarouselCarouselImage_5Nl,
  imagePektoCarouselCarouselImage_6Fr,
  imagePektoCarouselCarouselImage_6Nl,
} from '@/theme/illustrations/pictures';
import type { WelcomeFeature } from './dueWelcome';

/** Its texts are those of the step. */
type WelcomeSlide = { step: 1 | 2 | 3 | 4 | 5 | 6; image: ImageSourcePropType; icon: IconSource };

export const GENERAL_SLIDES: readonly WelcomeSlide[] = [
  { step: 1, image: imagePektoCarouselCarouselImage_1, icon: 'FunctionalShops' },
  { step: 2, image: imagePektoCarouselCarouselImage_2, icon: 'FunctionalShoppingcartEmpty' },
  { step: 3, image: imagePektoCarouselCarouselImage_3, icon: 'FunctionalEdit' },
];

/** Some pictures show the app, in French or in Dutch. */
const inLanguage = (french: ImageSourcePropType, dutch: ImageSourcePropType) =>
  getLanguageInfo().language === LanguageType.Fr ? french : dutch;

export const FEATURE_SLIDES: Record<WelcomeFeature, () => WelcomeSlide> = {
  homeDeliveryCarouselImage: () => ({
    step: 4,
    image: imagePektoCarouselCarouselImage_4,
    icon: 'FunctionalDelivery',
  }),
  favoritesCarouselImage: () => ({
    step: 5,
    image: inLanguage(imagePektoCarouselCarouselImage_5Fr, imagePektoCarouselCarouselImage_5Nl),
    icon: 'ToolsFavouriteInactive',
  }),
  promoCodeCarouselImage: () => ({
    step: 6,
    image: inLanguage(imagePektoCarouselCarouselImage_6Fr, imagePektoCarouselCarouselImage_6Nl),
    icon: 'FunctionalPromoCouponInactive',
  }),
};
