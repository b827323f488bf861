import { View } from 'react-native';
import { NotBuiltScreen } from '@/navigation/NotBuiltScreen';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { QRFABButton } from '../components/QRFABButton';

/** The sections of the home screen are still to come; the loyalty code can't wait for them. */
export function HomeScreen() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.screen}>
      <QRFABButton />
      <NotBuiltScreen />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.homeScreenBackground },
}));
