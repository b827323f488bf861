import { NavigationRouteContext, StackActions, useNavigation } from '@react-navigation/native';
import { use, useCallback } from 'react';
import { UNSAFE_NAV_REF_STATIC } from './containerReference';
import { getAll } from './screenHistory';

type NextStep = () => void;
type News = ReactNavigation.RootParamList['MODAL_NAVIGATOR'];

/**
 * Leads on once an answer is there, which may come when the customer is elsewhere.
 * - The next step, as a function that navigates, is for who still waits on this screen. Nobody else is moved.
 * - News that the customer must see, such as a placed order, is a screen of the modals. It comes in place of the modal
 *   that asked or, without one, above wherever they are.
 */
export function useShowOutcome() {
  const navigation = useNavigation();
  const screen = use(NavigationRouteContext)?.key;
  return useCallback(
    (outcome: NextStep | News) => {
      if (typeof outcome === 'function') {
        if (navigation.isFocused()) outcome();
        return;
      }
      const front = UNSAFE_NAV_REF_STATIC.getRootState()?.routes.at(-1);
      const isModalOpen = front?.name === 'MODAL_NAVIGATOR' && getAll(front.state).includes(screen);
      if (isModalOpen) navigation.dispatch(StackActions.replace('MODAL_NAVIGATOR', outcome));
      else UNSAFE_NAV_REF_STATIC.navigate('MODAL_NAVIGATOR', outcome);
    },
    [navigation, screen],
  );
}
