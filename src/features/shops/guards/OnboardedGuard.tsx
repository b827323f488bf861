import { HeaderShownContext } from '@react-navigation/elements';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactNode, useContext, useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { Greeting, useOnboardingVisibility } from '@/features/onboarding';
import { useTranslation } from '@/i18n/useTranslation';
import { NavHeader } from '@/navigation/header/NavHeader';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { EmptyState } from '@/ui/states/EmptyState';
import { Offline } from '@/ui/states/Offline';
import type { Brand } from '../brand';
import { BRAND_NAMES, BRAND_SIGNS } from '../home/brandSigns';
import { StoreInfoContent } from '../storeSelection/StoreInfoContent';
import { useStoreNavigation } from '../storeSelection/useStoreNavigation';

export type GuardProps = {
  children?: ReactNode;
  /** Until it is known whether the customer may enter. */
  loader?: ReactNode;
  /** The customer doesn't want to enter. Without it the screen closes. */
  onClose?: () => void;
};

/** For what a brand can only show once it knows the customer's store, and the customer has the brand's list. */
export function OnboardedGuard({
  brand,
  loader,
  onClose,
  children,
}: GuardProps & { brand: Brand }) {
  const navigation = useNavigation();
  const close = onClose ?? navigation.goBack;
  const { openFinder, openInfo } = useStoreNavigation(brand);
  const { name, preferredStore, listId, carousel } = brand;
  const { hasPreferredStore, preferredStorePlace, isPlaceLoading } = preferredStore;
  const hasAll = hasPreferredStore && Boolean(listId);
  const isOnboarded = hasAll && !carousel.isDue;
  const { isVisible, shouldAnimate } = useOnboardingVisibility({ isOnboarded });

  const isClosed = hasAll && preferredStorePlace?.isActive === false;
  // Not from under another tab, nor before the server has been asked again.
  const mustLeave = useIsFocused() && isClosed && !isPlaceLoading;
  const leaveClosedStore = useEffectEvent(() => {
    close();
    openInfo();
  });
  useEffect(() => {
    if (mustLeave) leaveClosedStore();
  }, [mustLeave]);

  if (mustLeave) return null;
  if (preferredStore.isLoading || brand.isListLoading || carousel.isLoading || isClosed)
    return <BrandPage brand={name}>{loader ?? <ActivityIndicator />}</BrandPage>;
  if (isOnboarded) return children;
  // Who can't be asked for may have a store and a list: nobody should choose again, or get a second list.
  if ((!hasPreferredStore && preferredStore.isError) || (!listId && brand.hasListFailed)) {
    return (
      <BrandPage brand={name}>
        <Unknown brand={brand} />
      </BrandPage>
    );
  }
  if (!isVisible) return null;
  return (
    <Greeting theme={name} shouldAnimate={shouldAnimate} onBack={close}>
      <StoreInfoContent brand={brand} onActionButtonPressed={openFinder} onClose={onClose} />
    </Greeting>
  );
}

/** A whole shop has no header yet before the customer is in. Single screens have their own. */
function BrandPage({ brand, children }: { brand: Brand['name']; children: ReactNode }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const hasHeader = useContext(HeaderShownContext);
  return (
    <View style={styles.page}>
      {!hasHeader && (
        <NavHeader options={{}} {...BRAND_SIGNS[brand]} title={t(BRAND_NAMES[brand])} />
      )}
      {children}
    </View>
  );
}

function Unknown({ brand }: { brand: Brand }) {
  const { t } = useTranslation();
  const { name, preferredStore, refetchList } = brand;
  return (
    <Offline.State>
      <EmptyState
        isPage
        title={t(`${name}:Onboarding.ErrorState.HeroMessage`)}
        body={t(`${name}:Onboarding.ErrorState.BodyCopy`)}
      >
        <Button.Tertiary
          title={t(`${name}:Onboarding.ErrorState.TertiaryButton`)}
          testID={makeTestID('retryButton')}
          onPress={() => {
            if (preferredStore.isError) void preferredStore.refetch();
            if (brand.hasListFailed) void refetchList();
          }}
        />
      </EmptyState>
    </Offline.State>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
