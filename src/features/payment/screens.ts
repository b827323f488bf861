import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';

export const screens: FeatureScreens = {
  screens: {
    PAYMENTS_LINK_ACCOUNT: lazyScreen(() =>
      import('./mandate/LinkAccountScreen').then((file) => file.LinkAccountScreen),
    ),
    PAYMENTS_LINK_ACCOUNT_SELECTION: lazyScreen(() =>
      import('./mandate/LinkAccountSelectionScreen').then(
        (file) => file.LinkAccountSelectionScreen,
      ),
    ),
    PAYMENTS_LINK_ACCOUNT_OWNER: lazyScreen(() =>
      import('./mandate/LinkAccountOwnerScreen').then((file) => file.LinkAccountOwnerScreen),
    ),
    SEAMLESS_PAY_VERIFICATION_SCREEN: lazyScreen(() =>
      import('./activation/SeamlessPayVerificationScreen').then(
        (file) => file.SeamlessPayVerificationScreen,
      ),
    ),
  },
};
