import { useNavigation } from '@react-navigation/native';
import { useBackButton } from '@/ui/useBackButton';

/** For a screen that fills the window and holds nothing to lose, such as a picture: the Escape key closes it. */
export function useEscapeKey() {
  const navigation = useNavigation();
  useBackButton(true, () => {
    navigation.goBack();
    return true;
  });
}
