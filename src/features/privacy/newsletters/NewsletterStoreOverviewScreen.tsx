/*
 * Lists the brands found in the newsletter subscriptions, each as a row with name and logo. A
 * press opens the detail screen and hands it the brand's id and its translated name, so that
 * screen needn't look them up again.
 */
import { useNavigation } from '@react-navigation/native';
import { FlatList } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import { findOwner } from './newsletterOwners';
import { Store } from './Store';
import { useNewsletterSubscriptions } from './useNewsletterSubscriptions';

/** Everybody in the group who writes to customers. */
export function NewsletterStoreOverviewScreen() {
  return (
    <Offline.State>
      <Stores />
    </Offline.State>
  );
}

/**
 * A component of its own, so that the query is used below `Offline.State` and not beside it.
 */
function Stores() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  // The list is drawn only after loading and failure have been dealt with; the failure state gets
  // `refetch` for its retry.
  const { isLoading, isLoadingError, commerceList, refetch } = useNewsletterSubscriptions();
  if (isLoading) return <ActivityIndicator />;
  if (isLoadingError) return <FailureState onRetry={refetch} />;
  return (
    <FlatList
      data={commerceList}
      keyExtractor={({ commerceId }) => commerceId}
      renderItem={({ item: { commerceId } }) => {
        // An id without a known owner still gets its row, with an empty name and no logo.
        const owner = findOwner(commerceId);
        const store = owner ? t(owner.name) : '';
        return (
          <Store
            storeName={store}
            storeType={owner?.logo}
            handleGoToStoreDetail={() =>
              navigation.navigate('NEWSLETTER_DETAIL_SCREEN', {
                commerceId,
                envBrand: commerceId,
                title: store,
                store,
              })
            }
          />
        );
      }}
      style={styles.list}
      contentContainerStyle={COLUMN}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  list: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
