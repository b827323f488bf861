import { HeaderShownContext } from '@react-navigation/elements';
import { type ReactNode, useContext } from 'react';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { NavHeader } from '@/navigation/header/NavHeader';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { EmptyState } from '@/ui/states/EmptyState';
import { Offline } from '@/ui/states/Offline';
import type { Brand } from '../brand';
import { BRAND_NAMES, BRAND_SIGNS } from '../home/brandSigns';

type Props = {
  brand: Brand;
  loader?: ReactNode;
  /** For something else as well. */
  isWaiting?: boolean;
  children: ReactNode;
};

/** For what depends on whether the customer has a store and a list of the brand. */
export function UntilBrandKnown({ brand, loader, isWaiting, children }: Props) {
  const { name, preferredStore, listId, carousel } = brand;
  // Who has a store stays in: an open shop asks again for what has failed, and would close and open without end.
  const isStoreLoading = !preferredStore.hasPreferredStore && preferredStore.isLoading;
  if (isWaiting || isStoreLoading || brand.isListLoading || carousel.isLoading)
    return <BrandPage brand={name}>{loader ?? <ActivityIndicator />}</BrandPage>;
  // Who can't be asked for may have a store and a list: nobody should choose again, or get a second list.
  const isStoreUnknown = !preferredStore.hasPreferredStore && preferredStore.isError;
  if (!isStoreUnknown && (listId || !brand.hasListFailed)) return children;
  return (
    <BrandPage brand={name}>
      <Unknown brand={brand} />
    </BrandPage>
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
