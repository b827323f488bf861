import { View } from 'react-native';
import type { ObjectSchema } from 'yup';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '../buttons/Button';
import { CloseButton } from '../buttons/CloseButton';
import { FormAccessibleErrorSummary } from '../forms/FormAccessibleErrorSummary';
import { FormField } from '../forms/FormField';
import { FormInput } from '../forms/FormInput';
import { useValidatedForm } from '../forms/useValidatedForm';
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
  /** Why the name couldn't be saved. A toast would lie below the sheet. */
  failure?: string;
  onClose: () => void;
  /** Gets the name without blanks around it. */
  onSubmit: (values: NameForm) => unknown;
};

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
  failure,
  onClose,
  onSubmit,
}: InputNameBottomSheetProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { gridSize } = theme.metrics;
  const form = useValidatedForm<NameForm>({
    defaultValues: { name: initialName },
    validationSchema,
    onSubmit: ({ name }) => void onSubmit({ name: name.trim() }),
  });
  if (isLoading) {
    return (
      <View style={styles.loading}>
        <ActivityIndicator />
      </View>
    );
  }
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
      <FormAccessibleErrorSummary {...form.summary} errorLabel={accessibilityErrorTitle} />
      <FormField form={form} name="name">
        {({ error, onChange, ...field }) => (
          <FormInput
            {...field}
            // It has no label of its own; browsers need a name for it all the same.
            aria-label={title}
            // oxlint-disable-next-line jsx-a11y/no-autofocus -- the sheet asks for nothing else
            autoFocus={form.formState.submitCount === 0}
            errorMessage={error ?? failure}
            maxLength={maxLength}
            placeholder={inputPlaceholder}
            testID={inputTestId}
            returnKeyType="done"
            onChangeText={onChange}
            onSubmitEditing={form.submit}
            style={styles.wide}
            inputStyle={styles.input}
          />
        )}
      </FormField>
      <Button.Primary
        title={buttonTitle}
        testID={makeTestID('submitButton')}
        onPress={form.submit}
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
