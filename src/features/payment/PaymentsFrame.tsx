/*
 * Puts the payment screens under one theme and three guards, then picks the route they start on.
 * PaymentsStack shows a loader until useBeginning knows enough, stores the chosen route in state
 * and only then mounts the stack. If no status can be had, useCloseWithout takes the customer out
 * of the payments instead.
 */
import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { isNo } from '@/app/cache/answer';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useSelectProfile } from '@/features/profile';
import { useTranslation } from '@/i18n/useTranslation';
import { LimitedUserGuard } from '@/identity/guards/LimitedUserGuard';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
import { UnconfirmedGuard } from '@/identity/guards/UnconfirmedGuard';
import { NavHeader } from '@/navigation/header/NavHeader';
import type { Frame } from '@/navigation/registry';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Offline } from '@/ui/states/Offline';
import { PaymentMaintenanceWrapper } from './components/PaymentMaintenanceWrapper';
import { useIsPaymentEnabled } from './data/useIsPaymentEnabled';
import { usePaymentStatus } from './data/usePaymentStatus';
import { hasNotActivatedYPF } from './domain/paymentStatus';

/** Around all screens of the payment function, wherever they are opened. */
export const PaymentsFrame: Frame = ({ Stack }) => (
  <ThemeProvider theme="yelto">
    <Guards>
      <PaymentsStack Stack={Stack} />
    </Guards>
  </ThemeProvider>
);

function Guards({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  // The keys are put together at runtime, for example
  // Profile.UnauthorizedState.SeamlessPay.LimitedUser.HeroMessage, so a search for the full key
  // won't lead here.
  const texts = useFeatureFlag('seamlessPay') ? 'SeamlessPay' : 'Payment';
  const getTexts = (state: 'Unregistered' | 'Unconfirmed' | 'LimitedUser') => ({
    title: t(`Profile.UnauthorizedState.${texts}.${state}.HeroMessage`),
    description: t(`Profile.UnauthorizedState.${texts}.${state}.BodyCopy`),
  });
  // The children sit innermost, so PaymentsStack and its queries mount only where all three guards
  // let them through.
  return (
    <UnauthorizedGuard {...getTexts('Unregistered')}>
      <UnconfirmedGuard {...getTexts('Unconfirmed')}>
        <LimitedUserGuard {...getTexts('LimitedUser')}>{children}</LimitedUserGuard>
      </UnconfirmedGuard>
    </UnauthorizedGuard>
  );
}

/** Where it begins is decided once: later answers don't move the customer. */
function PaymentsStack({ Stack }: ComponentProps<Frame>) {
  const { isKnown, isMissing, hasNeverAsked } = useBeginning();
  const [beginning, setBeginning] = useState<ReturnType<typeof getInitialRoute>>();
  // Has to stand above the early return: a failure can come while the loader is still up, and
  // hooks need a steady order.
  useCloseWithout(isMissing);

  if (!beginning) {
    // Setting state during render makes React render again at once. Only the check for a missing
    // beginning keeps this from looping.
    if (isKnown) setBeginning(getInitialRoute(hasNeverAsked));
    return (
      <>
        <NavHeader options={{}} divider={false} />
        <Offline.State>
          <ActivityIndicator />
        </Offline.State>
      </>
    );
  }
  return (
    <PaymentMaintenanceWrapper>
      <Stack initialRoute={beginning} />
    </PaymentMaintenanceWrapper>
  );
}

const getInitialRoute = (hasNeverAsked: boolean) =>
  hasNeverAsked ? 'PAYMENTS_LINK_ACCOUNT' : 'PAYMENTS_OVERVIEW';

/** Whoever still owes data has no status. Before the profile is there, nobody knows who that is. */
function useBeginning() {
  // The selector reduces a loaded profile to true, so changes within the profile make no
  // difference here.
  const profile = useSelectProfile({ select: isThere });
  const isEnabled = useIsPaymentEnabled();
  const { paymentStatus, isKnown, isError } = usePaymentStatus();
  // There are two ways to know: a status has come, or the profile is loaded and payments are a
  // clear no. A known status outweighs an error, so isKnown and isError together don't count as
  // missing. A failed profile counts only while it has no data.
  return {
    isKnown: isKnown || (profile.data === true && isNo(isEnabled)),
    isMissing: !isKnown && (isError || (profile.isError && profile.data === undefined)),
    hasNeverAsked: hasNotActivatedYPF(paymentStatus),
  };
}

const isThere = () => true;

/** Without any status there is nothing to show. What lies above the payments stays. */
function useCloseWithout(isMissing: boolean) {
  const navigation = useNavigation();
  const { key } = useRoute();
  useEffect(() => {
    if (!isMissing) return;
    // A plain goBack would remove whatever is on top. Naming this route as source and its
    // navigator as target removes the payments from beneath: tabs, payments, modal becomes tabs,
    // modal. With a single route there is nothing to uncover here, so the plain goBack can pass to
    // a parent navigator.
    const { routes = [], key: target } = navigation.getState() ?? {};
    if (routes.length > 1) {
      navigation.dispatch({ ...CommonActions.goBack(), source: key, target });
    } else navigation.goBack();
  }, [isMissing, navigation, key]);
}
