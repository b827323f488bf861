import { useNavigation } from '@react-navigation/native';
import { useDkmBrand, useRiloBrand } from '../brand';
import { BrandCarousel } from '../storeSelection/BrandCarousel';

/** The greetings on their own, without a shop to enter. */
export const DKMOnboardingCarousel = () => (
  <BrandCarousel brand={useDkmBrand()} onCompleted={useNavigation().goBack} />
);
export const RiloOnboardingCarousel = () => (
  <BrandCarousel brand={useRiloBrand()} onCompleted={useNavigation().goBack} />
);
