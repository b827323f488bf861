import { useCallback } from 'react';
import { ShopNameType } from '@/api/schema/enums';
import { getFirstErrorExtensions } from '@/app/server/clientError';
import { parseAscii } from '@/app/text/characters';
import { useTranslation } from '@/i18n/useTranslation';
import type { TextKey } from '@/i18n/textKey';
import { useThemedStyles } from '@/theme/themedStyles';
import { useAlert } from '@/ui/alerts/useAlert';
import { isOrderLimitExceededError } from '../domain/orderLimits';
import { useSetBasketError } from './useSetBasketError';
import { useShowOrderLimitExceededToast } from './useShowOrderLimitExceededToast';

type WayOut = {
  body: TextKey;
  topic: string;
  /** Points of these shops are offered. Without it another time slot helps. */
  shops?: ShopNameType[];
  /** The server can say it better. */
  readMessage?: (message: string | undefined) => string | undefined;
};

/** The product doesn't fit the handover that the customer has chosen. */
const WAYS_OUT: Record<string, WayOut> = {
  TERV_ONLY_HOP: {
    body: 'errors:Shops.Pekto.Basket.AddToBasketAlert.Body.TervOnlyHandoverPoint',
    topic: 'Add product error: Terv only HOP',
    shops: [ShopNameType.Reduz, ShopNameType.Redaz],
    readMessage: (message) => message,
  },
  TERV_ONLY_HOW: {
    body: 'errors:Shops.Pekto.Basket.AddToBasketAlert.Body.TervOnlyHandoverWindow',
    topic: 'Add product error: Terv only HOW',
  },
  DKM_ONLY_HOP: {
    body: 'errors:Shops.Pekto.Basket.AddToBasketAlert.Body.DkmOnlyHandoverPoint',
    topic: 'Add product error: DKM only HOP',
    shops: [ShopNameType.Tervbe],
    readMessage: (message) => message,
  },
  DKM_ONLY_HOW: {
    body: 'errors:Shops.Pekto.Basket.AddToBasketAlert.Body.DkmOnlyHandoverWindow',
    topic: 'Add product error: DKM only HOW',
  },
  ERR_HOP_DETAILS_MISSING: {
    body: 'errors:Shops.Pekto.Basket.AddToBasketAlert.Body.InvalidHandoverPoint',
    topic: 'Add product error: Invalid HOP',
    shops: [],
    readMessage: (message) => (message ? parseAscii(message) : undefined),
  },
};

type Navigation = {
  onNavigateToSelectHOPScreen: (sellingPartnerFilter: ShopNameType[]) => void;
  onNavigateToSelectHOWScreen: () => void;
};

/** Says why a product couldn't be added, and offers what would help. */
export function usePektoErrorAddingProductAlert({
  onNavigateToSelectHOPScreen,
  onNavigateToSelectHOWScreen,
}: Navigation) {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const setUserError = useSetBasketError();
  const showOrderLimitExceededToast = useShowOrderLimitExceededToast();
  const { errorForeground } = useThemedStyles().theme.colors;
  return useCallback(
    (error: unknown) => {
      if (isOrderLimitExceededError(error)) {
        showOrderLimitExceededToast();
        return;
      }
      const { type, message } = getFirstErrorExtensions(error) ?? {};
      const wayOut = type && Object.hasOwn(WAYS_OUT, type) ? WAYS_OUT[type] : undefined;
      if (!wayOut) {
        setUserError({
          error,
          message: t('errors:Shops.Pekto.Basket.AddToBasketAlert.Body.Default'),
          tracking: { topic: 'something went wrong while adding a product to the basket' },
        });
        return;
      }
      const { body, topic, shops, readMessage } = wayOut;
      const button = shops ? 'ChangeHandoverPoint' : 'ChangeHandoverWindow';
      showAlert({
        title: t('errors:Shops.Pekto.Basket.AddToBasketAlert.Title'),
        description: readMessage?.(message) ?? t(body),
        icon: 'FunctionalWarningCircle',
        iconColor: errorForeground,
        buttons: [
          {
            text: t(`errors:Shops.Pekto.Basket.AddToBasketAlert.PrimaryButton.${button}`),
            style: 'primary',
            onPress: () =>
              shops ? onNavigateToSelectHOPScreen(shops) : onNavigateToSelectHOWScreen(),
          },
          {
            text: t('errors:Shops.Pekto.Basket.AddToBasketAlert.SecondaryButton'),
            style: 'cancel',
          },
        ],
        tracking: { topic },
      });
    },
    [
      errorForeground,
      onNavigateToSelectHOPScreen,
      onNavigateToSelectHOWScreen,
      setUserError,
      showAlert,
      showOrderLimitExceededToast,
      t,
    ],
  );
}
