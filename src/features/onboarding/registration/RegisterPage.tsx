/*
 * Lays out one registration step: the header with its back button, then a scrolling column with
 * the form's errors, title, body text and the step's own children. A step passes its texts already
 * translated, and its form only if it has one. The two safe area insets are shared out:
 * RegisterHeaderScreen takes the top one, the scrolled content the bottom one.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import { FormAccessibleErrorSummary } from '@/ui/forms/FormAccessibleErrorSummary';
import type { ValidatedForm } from '@/ui/forms/useValidatedForm';
import { KeyboardAwareScrollView } from '@/ui/keyboard/KeyboardAwareScrollView';
import { DISMISS_KEYBOARD_ON_DRAG } from '@/ui/keyboard/scrollSettings';
import { Text } from '@/ui/text/Text';
import { RegisterHeaderScreen } from './RegisterHeaderScreen';

type Props = {
  title: string;
  /**
   * Plain text under the title; RegisterScreen passes it through t first.
   */
  body: string;
  /** Its mistakes are listed above the title for those who can't see them. */
  form?: Pick<ValidatedForm<FieldValues>, 'summary'>;
  /**
   * Comes without side margins: the column sets none, so a step gives its own content a
   * marginHorizontal, as RegisterScreen does for its buttons.
   */
  children: ReactNode;
};

/** What the steps of the registration have in common. */
export function RegisterPage({ title, body, form, children }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // Goes into the padding of the scrolled content, not of the page, so the last button can be
  // scrolled clear of the bottom edge.
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  // The header shows a logo in place of the title, so the title is handed to the navigation
  // separately.
  useNavTitle(title);
  return (
    <View style={styles.page}>
      <RegisterHeaderScreen leftButtonPress={navigation.goBack} />
      <KeyboardAwareScrollView
        keyboardDismissMode={DISMISS_KEYBOARD_ON_DRAG}
        contentContainerStyle={{ paddingBottom: bottom }}
      >
        <View style={styles.column}>
          {form && (
            <FormAccessibleErrorSummary
              {...form.summary}
              errorLabel={t('GlobalComponents.FormAccessibleErrorSummary.BodyCopy')}
            />
          )}
          <View style={styles.texts}>
            <Text.Header3 aria-level={1}>{title}</Text.Header3>
            <Text.Body style={styles.body}>{body}</Text.Body>
          </View>
          {children}
        </View>
      </KeyboardAwareScrollView>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize }, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  column: { alignSelf: 'center', width: '100%', maxWidth: gridSize * 60 },
  texts: { gap: spacing.s, marginTop: spacing.l, marginHorizontal: spacing.m },
  body: { color: colors.colorNeutral700 },
}));
