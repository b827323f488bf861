import { useNavigation, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen, ScreenContainer } from 'react-native-screens';
import { InternetStatus, useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
import { NavHeader } from '@/navigation/header/NavHeader';
import type { Frame } from '@/navigation/registry';
import type { ThemeName } from '@/theme/colorSets';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { Offline } from '@/ui/states/Offline';
import { useBackButton } from '@/ui/useBackButton';

type Parameters = { params?: { themeName?: ThemeName } } | undefined;

/** Favourites are for customers with an account, and come from the server. They wear the colours of who opens them. */
export const FavoritesFrame: Frame = ({ Stack }) => {
  const { t } = useTranslation();
  const themeName = (useRoute().params as Parameters)?.params?.themeName;
  const content = (
    <CoveredWhileOffline>
      <UnauthorizedGuard
        title={t('Favorites.Overview.UnauthorizedState.UnRegistered.HeroMessage')}
        description={t('Favorites.Overview.UnauthorizedState.UnRegistered.BodyCopy')}
      >
        <Stack />
      </UnauthorizedGuard>
    </CoveredWhileOffline>
  );
  return themeName ? <ThemeProvider theme={themeName}>{content}</ThemeProvider> : content;
};

/** In a shop the connection comes and goes: customers go on where they were, and can leave meanwhile. */
function CoveredWhileOffline({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const isOffline = useInternetStatus().internetStatus === InternetStatus.Offline;
  // The way back must not close what is covered, one unseen screen after the other.
  useBackButton(true, () => {
    if (!isOffline || !navigation.canGoBack()) return false;
    navigation.goBack();
    return true;
  });
  return (
    <View style={styles.page}>
      <ScreenContainer style={StyleSheet.absoluteFill}>
        <Screen activityState={isOffline ? 0 : 2} style={StyleSheet.absoluteFill}>
          {children}
        </Screen>
      </ScreenContainer>
      {isOffline && (
        <View style={styles.page}>
          <NavHeader options={{}} title={t('Profile.Favorites.Overview.FeatureTitle')} />
          <Offline.State />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
