import { useNavigation } from '@react-navigation/native';
import { FlatList } from 'react-native';
import { useGetPartnerConsents, usePartners } from '@/features/home';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { RefreshControl } from '@/ui/keyboard/RefreshControl';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import { PartnerConsentListItem } from './PartnerConsentListItem';

/** Who outside the group may know the customer. */
export function GuardedPartnerConsentsOverviewScreen() {
  const { t } = useTranslation();
  return (
    <UnauthorizedGuard
      title={t(
        'Profile.Privacy.Consents.Partners.Overview.UnauthorizedState.Unregistered.HeroMessage',
      )}
      description={t(
        'Profile.Privacy.Consents.Partners.Overview.UnauthorizedState.Unregistered.BodyCopy',
      )}
    >
      <PartnerConsentsOverviewScreen />
    </UnauthorizedGuard>
  );
}

function PartnerConsentsOverviewScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { partners, isLoading: isLoadingPartners } = usePartners();
  const { partnerConsents, isLoading, isLoadingError, refetch } = useGetPartnerConsents({
    errorMessage: t('errors:Profile.Privacy.Consents.Partners.Overview.LoadFailed'),
    withUserFeedback: true,
  });
  const refreshControl = <RefreshControl onRefresh={refetch} />;

  if (isLoadingError) return <FailureState onRetry={refetch} />;
  if (partnerConsents.length === 0) {
    return (
      <Offline.State>
        {isLoading || isLoadingPartners ? (
          <ActivityIndicator />
        ) : (
          <EmptyState
            isPage
            icon="ToolsWarranties"
            title={t('Profile.Privacy.Consents.Partners.Overview.EmptyState.HeroMessage')}
            body={t('Profile.Privacy.Consents.Partners.Overview.EmptyState.BodyMessage')}
            refreshControl={refreshControl}
          />
        )}
      </Offline.State>
    );
  }
  if (isLoadingPartners) return <ActivityIndicator />;
  return (
    <FlatList
      data={partnerConsents}
      keyExtractor={({ partnerId }) => partnerId}
      refreshControl={refreshControl}
      renderItem={({ item: consent }) => {
        const partner = partners.find(({ name }) => name === consent.partnerName);
        return (
          <PartnerConsentListItem
            partnerName={consent.partnerName ?? ''}
            iconUrl={partner?.assets?.iconImageSVG}
            onPress={() =>
              navigation.navigate('PROFILE_PRIVACY_CONSENTS_PARTNERS_DETAIL', {
                ...consent,
                privacyStatementURL: partner?.privacyStatementURL,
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
