import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { UNSAFE_NAV_REF_STATIC } from '../containerReference';

/** Whether something lies below the screen. A screen that a link opens learns only afterwards of the stacks around it. */
export function useCanGoBack(): boolean {
  const navigation = useNavigation();
  const [canGoBack, setCanGoBack] = useState(navigation.canGoBack);
  useEffect(() => {
    const look = () => {
      // While it is covered, it would count the screens above it.
      if (navigation.isFocused()) setCanGoBack(navigation.canGoBack());
    };
    look();
    return UNSAFE_NAV_REF_STATIC.addListener('state', look);
  }, [navigation]);
  return canGoBack;
}
