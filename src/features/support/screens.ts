import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';

const ContactUsScreen = lazyScreen(() =>
  import('./ContactUsScreen').then((file) => file.ContactUsScreen),
);

export const screens: FeatureScreens = {
  screens: {
    PROFILE_CUSTOMERSERVICES: lazyScreen(() =>
      import('./CustomerServiceScreen').then((file) => file.CustomerServiceScreen),
    ),
    PROFILE_SERVICES_CONTACTUS_OVERVIEW: lazyScreen(() =>
      import('./ContactUsOverviewScreen').then((file) => file.ContactUsOverviewScreen),
    ),
    PROFILE_SERVICES_CONTACTUS: ContactUsScreen,
    // The same page within the brands.
    CUSTOMER_SERVICES_CONTACTUS: ContactUsScreen,
  },
};
