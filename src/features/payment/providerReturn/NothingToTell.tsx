import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** In place of an outcome that there isn't: the profile, without a word. */
export function NothingToTell() {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.navigate('LOGGED_IN_APP_NAVIGATOR', {
        screen: 'PROFILE_NAVIGATOR',
        params: { screen: 'PROFILE_DETAIL' },
      }),
    [navigation],
  );
  return null;
}
