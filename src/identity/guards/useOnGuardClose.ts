/*
 * Gives a guard its close action, which picks between going back, starting anew at home and doing
 * nothing.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { HOME_NAVIGATOR } from '@/navigation/routes';

/** Leaves the guarded screen, unless the customer has left it already. */
export function useOnGuardClose({ stayOnScreen = false }: { stayOnScreen?: boolean }) {
  const navigation = useNavigation();
  const onClose = useCallback(() => {
    if (!navigation.isFocused()) return;
    if (!navigation.canGoBack()) {
      // stayOnScreen has no say here: without a way back the stack is replaced even when it is
      // set.
      navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: HOME_NAVIGATOR }] }));
    } else if (!stayOnScreen) {
      navigation.goBack();
    }
  }, [navigation, stayOnScreen]);
  return { onClose };
}
