/*
 * Offers a fixed set of shortcuts to the system and opens the deep link behind the one that is
 * chosen. The `id` ties both halves together: it goes out with the translated title and comes back
 * when the shortcut is used.
 */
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

const QUICK_ACTIONS = [
  { id: 'qa_yelto_qr', title: 'Home.NavButton.YeltoCode', path: YELTO_QR_CODE_PATH },
  { id: 'qa_shopping_list', title: 'ShoppingLists.ScreenTitle', path: SHOPPING_LISTS_PATH },
  {
    id: 'qa_customer_services',
    title: 'Profile.CustomerServices.FeatureTitle',
    path: CUSTOMER_SERVICES_PATH,
  },
] as const;

function perform(id?: string) {
  // Without an id, or with an unknown one, nothing opens.
  const action = QUICK_ACTIONS.find((each) => each.id === id);
  if (action) void openUrl(appLinks.deep(action.path), { linkTo });
}

/** The shortcuts in the menu of the app's icon, signed in or not. */
export function useQuickActionEffects(): void {
  const { t } = useTranslation();
  useEffect(() => {
    void offerQuickActions(QUICK_ACTIONS.map(({ id, title }) => ({ id, title: t(title) })));
  }, [t]);
  // Kept apart from the titles: a new language offers those again but mustn't repeat the starting
  // shortcut.
  useEffect(() => {
    perform(getStartQuickAction());
    return followQuickActions(perform);
  }, []);
}
