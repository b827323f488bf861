import { StackActions, useNavigation } from '@react-navigation/native';
import { useIsLeft } from '@/app/helpers/useIsLeft';
import { UNSAFE_NAV_REF_STATIC } from '@/navigation/containerReference';

type Above = ReactNavigation.RootParamList['MODAL_NAVIGATOR'];

/**
 * Gives what shows how an order has ended: in place of the checkout or, when the customer has closed that meanwhile,
 * above wherever they are.
 */
export function useShowOutcome() {
  const navigation = useNavigation();
  const isClosed = useIsLeft();
  return (outcome: Above) => {
    if (isClosed.current) UNSAFE_NAV_REF_STATIC.navigate('MODAL_NAVIGATOR', outcome);
    else navigation.dispatch(StackActions.replace('MODAL_NAVIGATOR', outcome));
  };
}
