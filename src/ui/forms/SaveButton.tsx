import type { FieldValues } from 'react-hook-form';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { useClearUserErrors } from '@/app/store/useUserError';
import { makeTestID } from '@/app/testing/testId';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '../buttons/Button';
import type { ValidatedForm } from './useValidatedForm';

type Props<Values extends FieldValues> = {
  form: Pick<ValidatedForm<Values>, 'submit' | 'formState'>;
  title: string;
  /** For a form that says from the start what it still needs. */
  disabled?: boolean;
  testID: string;
};

/** Below a form that is saved now or not at all. */
export function SaveButton<Values extends FieldValues>({
  form,
  title,
  disabled,
  testID,
}: Props<Values>) {
  const { styles } = useThemedStyles(themedStyles);
  const { performOnline } = useOfflineToast();
  const clearErrors = useClearUserErrors();
  const save = () => {
    // What went wrong before is out of date.
    clearErrors();
    form.submit();
  };
  return (
    <Button.Primary
      title={title}
      disabled={disabled}
      loading={form.formState.isSubmitting}
      onPress={() => performOnline({ onSuccess: save })}
      containerStyle={styles.button}
      testID={makeTestID(testID)}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({ button: { margin: spacing.m } }));
