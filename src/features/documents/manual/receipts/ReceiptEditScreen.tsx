/*
 * Lets the customer write down a new receipt or change a stored one; the receipt id in the route
 * decides which. The guarded screen checks whether there is room for a new one, the screen inside
 * it fetches the stored receipt, and the form starts from that. The order matters, because
 * useDocumentForm takes over the stored receipt when it first renders and would not pick up one
 * that arrives later. On saving, the typed values are turned into what the server gets and handed
 * to saveReceipt.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { object, string } from 'yup';
import { parseDate } from '@/app/dates/parseDate';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { getToday } from '@/ui/forms/calendarDate';
import { FormAccessibleErrorSummary } from '@/ui/forms/FormAccessibleErrorSummary';
import { FormInputRow } from '@/ui/forms/FormInputRow';
import { FormPage, type FormPageRef } from '@/ui/forms/FormPage';
import { SaveButton } from '@/ui/forms/SaveButton';
import { TextFormField } from '@/ui/forms/TextFormField';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { readTypedAmount, writeTypedAmount } from '../../typedAmount';
import { AttachmentField } from '../editing/AttachmentField';
import { KeepingGuard } from '../editing/KeepingGuard';
import { PurchaseAmountField, PurchaseDayField } from '../editing/PurchaseFields';
import { amountRule, purchaseDayRule } from '../editing/purchaseRules';
import { useDocumentForm } from '../editing/useDocumentForm';
import { saveReceipt } from './saveReceipt';
import { trackSavedReceipt } from './receiptEvents';
import { useManualReceipt } from './useManualReceipt';
import { type Receipt, useManualReceipts } from './useManualReceipts';

/**
 * The parameters as a whole may be undefined, which is why they are read with a fallback to an
 * empty object below.
 */
declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    /** Without a receipt it makes a new one. */
    MODAL_MANUAL_RECEIPT_DETAIL_EDIT_SCREEN: { receiptId: string } | undefined;
  }
}

type EditRoute = RouteProp<RouteParameters, 'MODAL_MANUAL_RECEIPT_DETAIL_EDIT_SCREEN'>;

export function GuardedManualReceiptDetailEditScreen() {
  const { receiptId } = useRoute<EditRoute>().params ?? {};
  // The limit counts only for a new receipt. Someone who has reached it can still edit the
  // receipts that are there.
  const { hasReachedMaxUnregisteredReceipts } = useManualReceipts();
  return (
    <KeepingGuard kind="Receipts" isFull={!receiptId && hasReachedMaxUnregisteredReceipts}>
      <ManualReceiptDetailEditScreen receiptId={receiptId} />
    </KeepingGuard>
  );
}

function ManualReceiptDetailEditScreen({ receiptId }: { receiptId?: string }) {
  const { t } = useTranslation();
  // Hooks have to run on every render, so this one is called without an id too. Its result is not
  // used for a new receipt.
  const { receipt, isFailed, isFromList, refetch } = useManualReceipt(receiptId, {
    isForForm: true,
  });
  useNavTitle(t(`Profile.Receipts.DetailEdit.FeatureTitle.${receiptId ? 'Edit' : 'Add'}`));
  // Comes before the checks on loading and failure, since a new receipt has nothing to wait for.
  if (!receiptId) return <ReceiptForm />;
  // Has to come before the check for a missing receipt: after a failed fetch there may be none,
  // and the spinner would then hide the way to try again.
  if (isFailed) return <FailureState isPage={false} onRetry={refetch} />;
  // A form begins with what is stored, and the list may know an older state of it.
  if (!receipt || isFromList) return <ActivityIndicator />;
  return <ReceiptForm receipt={receipt} />;
}

/**
 * Without a receipt the form starts with an empty store name and today as the day. Today also
 * stands in where a stored receipt has no date that parseDate can give back.
 */
function ReceiptForm({ receipt }: { receipt?: Receipt }) {
  const { t } = useTranslation();
  const scrollView: FormPageRef = useRef(null);
  // The stored receipt and the default values must describe the same state: useDocumentForm
  // remembers them together, and sends the default values through write as the state before the
  // change.
  const { form, attachment } = useDocumentForm({
    kind: 'Receipts',
    stored: receipt,
    defaultValues: {
      storeName: receipt?.storeName ?? '',
      receiptDate: parseDate(receipt?.receiptDate) ?? getToday(),
      amount: writeTypedAmount(receipt?.totalPrice?.amount),
    },
    validationSchema: useReceiptRules(),
    scrollViewRef: scrollView,
    // Runs twice when a known receipt is saved, once for the values typed now and once for the
    // former ones. It should therefore depend on its input alone. Both sides are trimmed alike, so
    // "Shop " and "Shop" give the same name. An invalid date would make toISOString throw, so the
    // rule for the day has to hold before this runs.
    write: ({ storeName, receiptDate, amount }) => ({
      storeName: storeName.trim(),
      receiptDate: receiptDate.toISOString(),
      amount: readTypedAmount(amount),
    }),
    save: saveReceipt,
    track: trackSavedReceipt,
  });
  return (
    <FormPage ref={scrollView} testID="receiptDetailEditScreen">
      <FormAccessibleErrorSummary
        {...form.summary}
        errorLabel={t('GlobalComponents.FormAccessibleErrorSummary.BodyCopy')}
      />
      <TextFormField
        form={form}
        name="storeName"
        label={t('Profile.Receipts.DetailEdit.FieldLabel.Store')}
        placeholder={t('Profile.Receipts.DetailEdit.FieldPlaceholder.Store')}
        accessibilityLabel={t('accessibility:Profile.Receipts.DetailEdit.AccessibilityLabel.Store')}
        maxLength={32}
        onSubmitEditing={form.submit}
        testID={makeTestID('storeNameInput')}
      />
      <FormInputRow>
        <PurchaseDayField
          form={form}
          name="receiptDate"
          label={t('Profile.Receipts.DetailEdit.FieldLabel.Date')}
          accessibilityLabel={t(
            'accessibility:Profile.Receipts.DetailEdit.AccessibilityLabel.Date',
          )}
          testID="dateInput"
        />
        <PurchaseAmountField
          form={form}
          name="amount"
          label={t('Profile.Receipts.DetailEdit.FieldLabel.Amount')}
          accessibilityLabel={t(
            'accessibility:Profile.Receipts.DetailEdit.AccessibilityLabel.Amount',
          )}
          testID="currencyInput"
        />
      </FormInputRow>
      <AttachmentField kind="Receipts" attachment={attachment} />
      <SaveButton
        form={form}
        title={t('Profile.Receipts.DetailEdit.PrimaryButton')}
        testID="saveReceiptButton"
      />
    </FormPage>
  );
}

/**
 * A hook, because the messages come from the translations. The name is trimmed before it is
 * checked, so one of three spaces becomes empty and is refused as missing.
 */
function useReceiptRules() {
  const { t } = useTranslation();
  return object({
    storeName: string().trim().required(t('Profile.Receipts.DetailEdit.ErrorMessage.Store')),
    receiptDate: purchaseDayRule({
      typeError: t('Profile.Receipts.DetailEdit.ErrorMessage.Date.TypeError'),
      max: t('Profile.Receipts.DetailEdit.ErrorMessage.Date.Max'),
    }),
    amount: amountRule({
      required: t('Profile.Receipts.DetailEdit.ErrorMessage.Amount.Required'),
      typeError: t('Profile.Receipts.DetailEdit.ErrorMessage.Amount.TypeError'),
    }),
  });
}
