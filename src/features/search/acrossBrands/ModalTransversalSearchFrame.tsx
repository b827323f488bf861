import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import type { Frame } from '@/navigation/registry';
import { Shadows } from '@/theme/shadows';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { BackBanner } from '@/ui/bars/BackBanner';
import { KeyboardAvoidingView } from '@/ui/keyboard/keyboardController';
import { ToastDefaults } from '@/ui/toasts/ToastDefaults';

/** The search that fills a list: a bar below it leads back there. */
export const ModalTransversalSearchFrame: Frame = ({ Stack }) => {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const [barHeight, setBarHeight] = useState(0);
  return (
    <ThemeProvider>
      <ToastDefaults offset={barHeight} />
      <KeyboardAvoidingView behavior="height" style={styles.filling}>
        <View style={styles.filling}>
          <Stack />
        </View>
        <BackBanner
          title={t('ShoppingLists.AddToList.BottomBanner.Title')}
          buttonTitle={t('ShoppingLists.AddToList.BottomBanner.PrimaryButton')}
          testID={makeTestID('backToListButton')}
          onPress={navigation.goBack}
          onHeight={setBarHeight}
          medium={false}
          style={styles.bar}
        />
      </KeyboardAvoidingView>
    </ThemeProvider>
  );
};

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  filling: { flex: 1 },
  bar: { ...Shadows.shadowCard, borderTopWidth: 1, borderTopColor: colors.colorNeutral200 },
}));
