/*
 * A sheet with one text field that plans a free text for a given moment. Submitting runs the
 * validation first, then checks the connection, then sends the text. Being offline keeps the sheet
 * open with an error at the field, while a request that was sent closes it whether it succeeds or
 * fails.
 */
import { object, string } from 'yup';
import { View } from 'react-native';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { FormAccessibleErrorSummary } from '@/ui/forms/FormAccessibleErrorSummary';
import { TextFormField } from '@/ui/forms/TextFormField';
import { useValidatedForm } from '@/ui/forms/useValidatedForm';
import { BottomSheetHeader } from '@/ui/sheets/BottomSheetHeader';
import { usePlanMeal } from './usePlanMeal';

/**
 * Limits both the typing and the validation, and fills the number in the error text, so the three
 * can't drift apart.
 */
const TEXTITEM_MAX_LENGTH = 200;

type Props = {
  /** The planned moment. */
  calendarTimestamp: string;
  /**
   * Called by the header as well as after a request, so it must not be taken as a sign that
   * something was planned.
   */
  onClose: () => void;
};

/** Plans something that is no recipe: a pizza from the freezer. */
export function CreateTextItem({ calendarTimestamp, onClose }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // Gets its error text up front, which is why the submit handler shows none for a failed request.
  const addTextItem = usePlanMeal(t('Mealplanner.TextItem.Add.Error'));
  const { isInternetReachable } = useInternetStatus();
  // The schema trims before it checks: three spaces become empty and give the required message,
  // and spaces around a text don't count towards the 200.
  const form = useValidatedForm({
    defaultValues: { textItem: '' },
    validationSchema: object({
      textItem: string()
        .trim()
        .required(t('errors:Mealplanner.TextItem.ErrorMessage.Required'))
        .max(
          TEXTITEM_MAX_LENGTH,
          t('errors:Mealplanner.TextItem.ErrorMessage.MaxLength', {
            maxLength: TEXTITEM_MAX_LENGTH,
          }),
        ),
    }),
    // The promise is handed back to the form. With onClose as the second handler too, a rejection
    // ends here and doesn't reach the form.
    onSubmit({ textItem: title }, { setError }) {
      if (!isInternetReachable) {
        // The words stay, for when the network is back.
        setError('textItem', {
          message: t('errors:GlobalErrorToast.NoInternet.ToastErrorMessage'),
        });
        // Nothing has been sent at this point, so there is nothing to wait for.
        return undefined;
      }
      // A failure has been told.
      return addTextItem({ title, calendarTimestamp }).then(onClose, onClose);
    },
  });
  // Drives the button's loading look while a submit is under way.
  const { isSubmitting } = form.formState;
  return (
    <View style={styles.sheet}>
      <BottomSheetHeader title={t('Mealplanner.TextItem.Add.Title')} onClose={onClose} />
      <FormAccessibleErrorSummary
        {...form.summary}
        errorLabel={t('GlobalComponents.FormAccessibleErrorSummary.BodyCopy')}
      />
      <TextFormField
        form={form}
        name="textItem"
        multiline
        // oxlint-disable-next-line jsx-a11y/no-autofocus -- the sheet asks for nothing else
        autoFocus
        maxLength={TEXTITEM_MAX_LENGTH}
        placeholder={t('Mealplanner.TextItem.Add.Placeholder')}
        accessibilityLabel={t('accessibility:Mealplanner.TextItem.Add.AccessibilityLabel')}
        returnKeyType="done"
        onSubmitEditing={form.submit}
        testID={makeTestID('textItemInput')}
        style={styles.field}
      />
      <Button.Primary
        title={t('Mealplanner.TextItem.Add.Action')}
        loading={isSubmitting}
        testID={makeTestID('SaveTextItem')}
        onPress={form.submit}
        containerStyle={styles.field}
      />
    </View>
  );
}

/**
 * The sheet's padding already keeps the sides free, so the fields set their own horizontal margin
 * to 0.
 */
const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  sheet: { padding: spacing.m },
  field: { marginTop: spacing.s, marginHorizontal: 0 },
}));
