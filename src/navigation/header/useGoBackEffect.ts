import { type NavigationAction, useNavigation, usePreventRemove } from '@react-navigation/native';

/** `leave` goes on with what was held back, changed by the fields it is given. */
export type GoBackHandler = (
  leave: (changes?: Partial<NavigationAction>) => void,
  actionType: string,
) => void;

/**
 * While there is a handler, the screen stays until the handler lets it go: with the back button,
 * the system's back gesture or anything else that would remove it.
 */
export function useGoBackEffect(handler: unknown) {
  const navigation = useNavigation();
  const isHeld = typeof handler === 'function';
  usePreventRemove(isHeld, ({ data: { action } }) => {
    (handler as GoBackHandler)(
      (changes) => navigation.dispatch({ ...action, ...changes }),
      action.type,
    );
  });
}
