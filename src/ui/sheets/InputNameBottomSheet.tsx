import { useFormik } from 'formik';
import { View } from 'react-native';
import type { ObjectSchema } from 'yup';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityFocus } from '../accessibility/useAccessibilityFocus';
import { Button } from '../buttons/Button';
import { CloseButton } from '../buttons/CloseButton';
import { FormAccessibleErrorSummary } from '../forms/FormAccessibleErrorSummary';
import { FormInput } from '../forms/FormInput';
import { useFocusFirstInvalidFormInput } from '../forms/useFocusFirstInvalidFormInput';
import { ActivityIndicator } from '../states/ActivityIndicator';
import { Text } from '../text/Text';

type NameForm = { name: string };

export type InputNameBottomSheetProps = {
  title: string;
  buttonTitle: string;
  iconSource: IconSource;
  initialName?: string;
  inputPlaceholder?: string;
  inputTestId?: string;
  maxLength?: number;
  /** The rules for `name`; each gives the message to show. */
  validationSchema?: ObjectSchema<{ name?: string }>;
  /** The title of the mistakes, for screen readers. */
  accessibilityErrorTitle: string;
  /** Shows only that something is going on. What was typed is kept. */
  isLoading?: boolean;
  onClose: () => void;
  onSubmit: (values: NameForm) => unknown;
};

const FIELDS = ['name'] as const;

/** Asks for a name: of a new list, for instance, or a new one for an old list. */
export function InputNameBottomSheet({
  title,
  buttonTitle,
  iconSource,
  initialName = '',
  inputPlaceholder,
  inputTestId,
  maxLength,
  validationSchema,
  accessibilityErrorTitle,
  isLoading = false,
  onClose,
  onSubmit,
}: InputNameBottomSheetProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { gridSize } = theme.metrics;
  const [summary, focusAccessibility] = useAccessibilityFocus();
  const form = useFormik<NameForm>({
    initialValues: { name: initialName },
    validateOnMount: true,
    validationSchema,
    onSubmit: (values) => void onSubmit(values),
  });
  const fields = useFocusFirstInvalidFormInput({
    ...form,
    fieldsOrderedTopToBottom: FIELDS,
    focusAccessibility,
  });
  if (isLoading) {
    return (
      <View style={styles.loading}>
        <ActivityIndicator />
      </View>
    );
  }
  const isFirstAttempt = form.submitCount === 0;
  const message = form.touched.name ? form.errors.name : undefined;
  return (
    <View style={styles.sheet}>
      <View style={styles.titleRow}>
        <Text.Body medium accessibilityRole="header">
          {title}
        </Text.Body>
        <CloseButton
          onClose={onClose}
          color={theme.colors.colorNeutral999}
          accessibilityLabel={t('accessibility:Global.CloseModal')}
        />
      </View>
      <Icon
        source={iconSource}
        size={12 * gridSize}
        color={theme.colors.colorNeutral500}
        style={styles.icon}
      />
      {!isFirstAttempt && (
        <FormAccessibleErrorSummary
          ref={summary}
          errors={form.errors}
          errorLabel={accessibilityErrorTitle}
        />
      )}
      <FormInput
        ref={fields.name}
        // It has no label of its own; browsers need a name for it all the same.
        aria-label={title}
        // oxlint-disable-next-line jsx-a11y/no-autofocus -- the sheet asks for nothing else
        autoFocus={isFirstAttempt}
        value={form.values.name}
        isError={message !== undefined}
        errorMessage={message}
        maxLength={maxLength}
        placeholder={inputPlaceholder}
        testID={inputTestId}
        returnKeyType="done"
        onChangeText={form.handleChange('name')}
        onBlur={form.handleBlur('name')}
        onSubmitEditing={() => form.handleSubmit()}
        style={styles.wide}
        inputStyle={styles.input}
      />
      <Button.Primary
        title={buttonTitle}
        testID={makeTestID('submitButton')}
        onPress={() => form.handleSubmit()}
        containerStyle={[styles.wide, styles.button]}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ metrics, spacing }) => ({
  loading: { minHeight: 0.3 * metrics.height },
  sheet: { alignItems: 'center', padding: spacing.m },
  wide: { alignSelf: 'stretch', marginHorizontal: 0 },
  titleRow: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  icon: { marginTop: spacing.m },
  input: { textAlign: 'center' },
  button: { marginTop: spacing.s },
}));
