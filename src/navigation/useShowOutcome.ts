import { StackActions, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useIsLeft } from '@/app/helpers/useIsLeft';
import { UNSAFE_NAV_REF_STATIC } from './containerReference';

type NextStep = () => void;
type News = ReactNavigation.RootParamList['MODAL_NAVIGATOR'];

/**
 * Leads on once an answer is there, which may come when the customer is elsewhere.
 * - The next step, as a function that navigates, is for who still waits on this screen. Nobody else is moved.
 * - News that the customer must see, such as a placed order, is a screen of the modals. It comes in place of the one
 *   that asked or, when that is closed meanwhile, above wherever they are.
 */
export function useShowOutcome() {
  const navigation = useNavigation();
  const isClosed = useIsLeft();
  return useCallback(
    (outcome: NextStep | News) => {
      if (typeof outcome === 'function') {
        if (navigation.isFocused()) outcome();
      } else if (isClosed.current) UNSAFE_NAV_REF_STATIC.navigate('MODAL_NAVIGATOR', outcome);
      else navigation.dispatch(StackActions.replace('MODAL_NAVIGATOR', outcome));
    },
    [navigation, isClosed],
  );
}
