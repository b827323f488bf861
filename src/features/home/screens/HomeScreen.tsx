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
      <View style={styles.rest}>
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
