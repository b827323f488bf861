/*
 * Wraps an action so that it runs for registered customers and otherwise opens a sheet that offers
 * login and registration. The hook reads session, window height and buttons while rendering; the
 * function it returns decides at the press, using the values of that render.
 */
import { useWindowDimensions } from 'react-native';
import { illustrationsRestrictionNotLoggedIn } from '@/theme/illustrations/pictures';
import { CTAView, type CTAMode } from '@/ui/modals/CTAView';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { useIsUserRegistered } from '../session/authAccessors';
import { useGuardButtons } from './GuardButtons';

type Restriction = { title: string; description: string; mode?: CTAMode };

/** Guards one action instead of a screen: without an account the restriction comes up in a sheet. */
export function useUnauthorizedBottomSheetGuard<Argument, Result>({
  title,
  description,
  callback,
  mode = 'secondary',
}: Restriction & { callback?: (argument: Argument) => Result }) {
  const isRegistered = useIsUserRegistered();
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  const { height } = useWindowDimensions();
  // Built on each render, though only the sheet shows them, because a hook can't be called inside
  // the returned function.
  const buttons = useGuardButtons({
    mode,
    buttons: ['login', 'register'],
    onClose: closeBottomSheet,
  });

  return (argument: Argument): Result | undefined => {
    // Without a callback the sheet opens for registered customers too. The caller gets the
    // callback's own result, or undefined when the sheet came up.
    if (isRegistered && callback) return callback(argument);
    showBottomSheet({
      component: (
        <CTAView
          mode={mode}
          image={illustrationsRestrictionNotLoggedIn}
          title={title}
          description={description}
          onClose={closeBottomSheet}
          buttons={buttons}
          containerStyle={{ height }}
        />
      ),
      props: {
        withHandle: false,
        draggable: false,
        modalHeight: height,
        adjustToContentHeight: false,
        FooterComponent: null,
      },
    });
    return undefined;
  };
}
