import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useTranslation } from '@/i18n/useTranslation';
import { NotBuiltScreen } from '@/navigation/NotBuiltScreen';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { HomeScreenSearchBar } from '../components/HomeScreenSearchBar';
import { QRFABButton } from '../components/QRFABButton';

/** The sections of the home screen are still to come; the loyalty code can't wait for them. */
export function HomeScreen() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const hasSearch = useFeatureFlag('transversalSearch');
  return (
    <View style={styles.screen}>
      <QRFABButton />
      <View style={styles.rest}>
        {hasSearch && <HomeScreenSearchBar />}
        <ListItem
          topDivider
          bottomDivider
          onPress={() => navigation.navigate('HOME_STORE_AND_STATION_FINDER')}
        >
          <ListItem.Icon source="FunctionalLocation" color={theme.colors.colorNeutral800} />
          <ListItem.Content>
            <ListItem.Title>{t('Home.NavButton.Storelocator.Title')}</ListItem.Title>
          </ListItem.Content>
          <ListItem.Chevron />
        </ListItem>
        <NotBuiltScreen />
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  // Below the floating button.
  rest: { flex: 1, marginTop: 2 * spacing.xxl },
}));
