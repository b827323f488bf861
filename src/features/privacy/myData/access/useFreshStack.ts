import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/**
 * A reload brings back what was open in a stack. For a stack that begins with the screen for the moment this makes room
 * for it, and tells when it can be drawn.
 */
export function useFreshStack(): boolean {
  const navigation = useNavigation();
  const { key } = useRoute();
  const [isFresh, setIsFresh] = useState(
    () => !navigation.getState()?.routes.some((route) => route.key === key && route.state),
  );
  useEffect(() => {
    if (isFresh) return;
    const stop = navigation.addListener('state', () => setIsFresh(true));
    const state = navigation.getState()!;
    const routes = state.routes.map((route) =>
      route.key === key ? { ...route, state: undefined } : route,
    );
    navigation.dispatch(CommonActions.reset({ ...state, routes }));
    return stop;
  }, [isFresh, key, navigation]);
  return isFresh;
}
