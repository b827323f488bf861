import { useNavigation } from '@react-navigation/native';
import { usePektoBasketContextHandoverPoint } from '@/features/ecommerce/basket';

/** For actions that need a handover point: whoever has none is asked for one first. */
export function usePektoOnboarding() {
  const navigation = useNavigation();
  const handoverPointId = usePektoBasketContextHandoverPoint()?.id;
  return {
    ensurePektoOnboarding(action: (handoverPointId: string) => void) {
      if (handoverPointId) return action(handoverPointId);
      navigation.navigate('MODAL_NAVIGATOR', {
        screen: 'MODAL_PEKTO_ONBOARDING_NAVIGATOR',
        params: { screen: 'PEKTO_ONBOARDING_WELCOME_SCREEN' },
      });
    },
  };
}
