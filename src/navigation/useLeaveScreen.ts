import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

/** Closes this screen, unless the customer has left it already: going back would then close another one. */
export function useLeaveScreen() {
  const navigation = useNavigation();
  return useCallback(() => {
    if (navigation.isFocused()) navigation.goBack();
  }, [navigation]);
}
