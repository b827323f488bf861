import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { noop } from '@/app/helpers/functions';
import { InternetStatus, useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { useIsCookieConsentsAccepted } from '@/identity/consent/useCookies';
import useCookieConsents from '@/identity/consent/useCookieConsents';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { useBottomSheetState } from '@/ui/sheets/useBottomSheetState';
import { OnboardingCookieConsentsSheet } from './OnboardingCookieConsentsSheet';

/** After that the customer is asked without the list of what there is to decide on. */
const LONGEST_WAIT = 4_000;

/** Asks about cookies whenever the screen shows and no choice has been made. Only an answer closes the sheet. */
export function useOnboardingCookieConsentsSheet(): void {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isOffline = useInternetStatus().internetStatus === InternetStatus.Offline;
  const hasChosen = useIsCookieConsentsAccepted();
  const { isLoading } = useCookieConsents({ withUserFeedback: false });
  const isPatient = useIsFirstMoment();
  const { showBottomSheet } = useBottomSheetActions();
  const { isOpen } = useBottomSheetState();
  const takeBack = useRef<() => void>(noop);

  const isDue = isFocused && !isOffline && !hasChosen && !(isLoading && isPatient);
  useEffect(() => {
    // Something else may have taken the sheet, such as the news of an update: the question comes after it.
    if (!isDue || isOpen) return;
    takeBack.current = showBottomSheet({
      component: (
        <OnboardingCookieConsentsSheet
          onCheckSettings={() => navigation.navigate('COOKIE_SETTINGS')}
        />
      ),
      props: { draggable: false, closeOnOverlayTap: false, onBackButtonPress: () => true },
    });
  }, [isDue, isOpen, navigation, showBottomSheet]);
  // The answer, the cookie settings, a lost connection: each makes the question go.
  useEffect(() => (isDue ? () => takeBack.current() : undefined), [isDue]);
}

function useIsFirstMoment() {
  const [isFirstMoment, setIsFirstMoment] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsFirstMoment(false), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, []);
  return isFirstMoment;
}
