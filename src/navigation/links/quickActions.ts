import { useEffect } from 'react';
import { openUrl } from '@/app/links/openUrl';
import { useTranslation } from '@/i18n/useTranslation';
import {
  followQuickActions,
  getStartQuickAction,
  offerQuickActions,
} from '@/platform/quickActions';
import { appLinks } from './appLinks';
import { linkTo } from './linkTo';
import { YELTO_QR_CODE_PATH } from './paths/homeLinks';
import { SHOPPING_LISTS_PATH } from './paths/listLinks';
import { CUSTOMER_SERVICES_PATH } from './paths/profileLinks';

const QUICK_ACTIONS = new Map([
  ['qa_yelto_qr', appLinks.deep(YELTO_QR_CODE_PATH)],
  ['qa_shopping_list', appLinks.deep(SHOPPING_LISTS_PATH)],
  ['qa_customer_services', appLinks.deep(CUSTOMER_SERVICES_PATH)],
]);

function perform(type?: string) {
  const link = QUICK_ACTIONS.get(type ?? '');
  if (link) void openUrl(link, { linkTo });
}

/** The shortcuts in the menu of the app's icon, signed in or not. */
export function useQuickActionEffects(): void {
  const { t } = useTranslation();
  useEffect(() => {
    void offerQuickActions([
      { id: 'qa_yelto_qr', title: t('Home.NavButton.YeltoCode') },
      { id: 'qa_shopping_list', title: t('ShoppingLists.ScreenTitle') },
      { id: 'qa_customer_services', title: t('Profile.CustomerServices.FeatureTitle') },
    ]);
  }, [t]);
  useEffect(() => {
    perform(getStartQuickAction());
    return followQuickActions(perform);
  }, []);
}
