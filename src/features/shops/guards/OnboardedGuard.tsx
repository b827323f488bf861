import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { makeTestID } from '@/app/testing/testId';
import { useOnboardingVisibility } from '@/features/onboarding';
import { useTranslation } from '@/i18n/useTranslation';
import { Metrics } from '@/theme/metrics';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { Button } from '@/ui/buttons/Button';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { EmptyState } from '@/ui/states/EmptyState';
import type { Brand } from '../brand';
import { StoreInfoContent } from '../storeSelection/StoreInfoContent';
import { useStoreNavigation } from '../storeSelection/useStoreNavigation';

/** For what a brand can only show once it knows the customer's store, and the customer has the brand's list. */
export function OnboardedGuard({ brand, children }: { brand: Brand; children?: ReactNode }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { openFinder, openInfo } = useStoreNavigation(brand);
  const { name, preferredStore, listId, isListLoading, carousel } = brand;
  const hasAll = preferredStore.hasPreferredStore && Boolean(listId);
  const isOnboarded = hasAll && !carousel.isDue;
  const { isVisible, shouldAnimate } = useOnboardingVisibility({ isOnboarded });

  const isClosed = hasAll && preferredStore.preferredStorePlace?.isActive === false;
  const leaveClosedStore = useEffectEvent(() => {
    navigation.goBack();
    openInfo();
  });
  useEffect(() => {
    if (isClosed) leaveClosedStore();
  }, [isClosed]);

  if (preferredStore.isLoading || isListLoading || carousel.isLoading) return <ActivityIndicator />;
  if (preferredStore.isError) {
    return (
      <EmptyState
        title={t(`${name}:Onboarding.ErrorState.HeroMessage`)}
        body={t(`${name}:Onboarding.ErrorState.BodyCopy`)}
      >
        <Button.Tertiary
          title={t(`${name}:Onboarding.ErrorState.TertiaryButton`)}
          testID={makeTestID('retryButton')}
          onPress={() => void preferredStore.refetch()}
        />
      </EmptyState>
    );
  }
  if (isClosed) return null;
  if (isOnboarded) return children;
  if (!isVisible) return null;
  return (
    <ThemeProvider theme={name}>
      <Animated.View style={[StyleSheet.absoluteFill, shouldAnimate && SLIDE_IN]}>
        <StoreInfoContent brand={brand} onActionButtonPressed={openFinder} />
      </Animated.View>
    </ThemeProvider>
  );
}

const SLIDE_IN = {
  animationName: css.keyframes({
    from: { transform: [{ translateX: Metrics.width }] },
    to: { transform: [{ translateX: 0 }] },
  }),
  animationDuration: 250,
} as const;
