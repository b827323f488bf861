import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import type { Frame } from '@/navigation/registry';
import { COLUMN } from '@/theme/column';
import { Shadows } from '@/theme/shadows';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { KeyboardAvoidingView } from '@/ui/keyboard/keyboardController';
import { Text } from '@/ui/text/Text';
import { ToastDefaults } from '@/ui/toasts/ToastDefaults';

/** The search that fills a list: a bar below it leads back there. */
export const ModalTransversalSearchFrame: Frame = ({ Stack }) => {
  const { styles } = useThemedStyles(themedStyles);
  const [barHeight, setBarHeight] = useState(0);
  return (
    <ThemeProvider>
      <ToastDefaults offset={barHeight} />
      <KeyboardAvoidingView behavior="height" style={styles.filling}>
        <View style={styles.filling}>
          <Stack />
        </View>
        <View onLayout={({ nativeEvent }) => setBarHeight(nativeEvent.layout.height)}>
          <BackToList />
        </View>
      </KeyboardAvoidingView>
    </ThemeProvider>
  );
};

function BackToList() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  return (
    <View style={[styles.bar, { paddingBottom: bottom || theme.spacing.s }]}>
      <View style={styles.row}>
        <Text.Subtext style={styles.text}>
          {t('ShoppingLists.AddToList.BottomBanner.Title')}
        </Text.Subtext>
        <Button.Primary
          title={t('ShoppingLists.AddToList.BottomBanner.PrimaryButton')}
          onPress={navigation.goBack}
        />
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  filling: { flex: 1 },
  bar: {
    ...Shadows.shadowCard,
    paddingTop: spacing.s,
    backgroundColor: colors.colorNeutral000,
    borderTopWidth: 1,
    borderTopColor: colors.colorNeutral200,
  },
  row: {
    ...COLUMN,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.m,
    paddingHorizontal: spacing.m,
  },
  text: { flex: 1 },
}));
