/*
 * Adds a warranty or edits a stored one with the same form. The guarded screen reads the optional
 * id from the route and tells KeepingGuard whether the list is full. The inner screen shows an
 * empty form for a new warranty, and otherwise waits for the stored one before it mounts
 * WarrantyForm. The form holds the typed values, checks them with the rules from useWarrantyRules,
 * and turns them into trimmed texts, ISO dates and an amount for saveWarranty.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { object, string } from 'yup';
import { parseDate } from '@/app/dates/parseDate';
import { useOpenFile } from '@/app/files/useOpenFile';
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
import type { Attachment } from '../editing/useAttachment';
import { useDocumentForm } from '../editing/useDocumentForm';
import { saveWarranty } from './saveWarranty';
import { trackSavedWarranty } from './warrantyEvents';
import { getPeriod, getWarrantyEnd, periodRule } from './period';
import { useManualWarranty } from './useManualWarranty';
import { type Warranty, useManualWarranties } from './useManualWarranties';

/**
 * The undefined in the union lets the route be opened without params, which is how a new warranty
 * begins.
 */
declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    /** Without a warranty it makes a new one. */
    MODAL_MANUAL_WARRANTY_DETAIL_EDIT_SCREEN: { warrantyId: string } | undefined;
  }
}

type EditRoute = RouteProp<RouteParameters, 'MODAL_MANUAL_WARRANTY_DETAIL_EDIT_SCREEN'>;

export function GuardedManualWarrantyDetailEditScreen() {
  // A route without params yields undefined, and the empty object turns that into an undefined
  // warrantyId. Throughout these components a missing id means a new warranty.
  const { warrantyId } = useRoute<EditRoute>().params ?? {};
  const { hasReachedMaxUnregisteredWarranties } = useManualWarranties();
  // Editing adds no row, so with an id isFull is false even when the maximum has been reached.
  return (
    <KeepingGuard kind="Warranties" isFull={!warrantyId && hasReachedMaxUnregisteredWarranties}>
      <ManualWarrantyDetailEditScreen warrantyId={warrantyId} />
    </KeepingGuard>
  );
}

function ManualWarrantyDetailEditScreen({ warrantyId }: { warrantyId?: string }) {
  const { t } = useTranslation();
  const { warranty, isFailed, isFromList, refetch } = useManualWarranty(warrantyId, {
    isForForm: true,
  });
  useNavTitle(t(`Profile.Warranties.DetailEdit.FeatureTitle.${warrantyId ? 'Edit' : 'Add'}`));
  // This has to come before the checks below: without an id there is no stored warranty to wait
  // for, and they would show a failure or a spinner in place of the empty form.
  if (!warrantyId) return <WarrantyForm />;
  if (isFailed) return <FailureState isPage={false} onRetry={refetch} />;
  // A form begins with what is stored, and the list may know an older state of it.
  if (!warranty || isFromList) return <ActivityIndicator />;
  return <WarrantyForm warranty={warranty} />;
}

function WarrantyForm({ warranty }: { warranty?: Warranty }) {
  const { t } = useTranslation();
  const scrollView: FormPageRef = useRef(null);
  const { handleOpenFile } = useOpenFile();
  // Each default falls back to something its input can hold: a missing text becomes an empty
  // string, and a missing purchase day becomes today. The period is counted in calendar years, so
  // a warranty bought in 2021 and valid until 2024 begins with 3, while a new one begins with an
  // empty period.
  const { form, attachment } = useDocumentForm({
    kind: 'Warranties',
    stored: warranty,
    defaultValues: {
      storeName: warranty?.storeName ?? '',
      brand: warranty?.brand ?? '',
      productName: warranty?.productName ?? '',
      serialNumber: warranty?.serialNumber ?? '',
      period: getPeriod(warranty),
      boughtOn: parseDate(warranty?.purchasedAt) ?? getToday(),
      amount: writeTypedAmount(warranty?.totalPrice?.amount),
    },
    validationSchema: useWarrantyRules(),
    scrollViewRef: scrollView,
    // Texts collects the four fields that only need trimming. The end date is derived from the day
    // and the period: 15 May 2024 with a period of 2 gives 15 May 2026. The stored warranty is
    // passed along because an unchanged day and period keep the end that was stored, even if it
    // isn't a whole number of years later.
    write: ({ boughtOn, period, amount, ...texts }) => ({
      storeName: texts.storeName.trim(),
      brand: texts.brand.trim(),
      productName: texts.productName.trim(),
      serialNumber: texts.serialNumber.trim(),
      purchasedAt: boughtOn.toISOString(),
      validBefore: getWarrantyEnd(boughtOn, period, warranty).toISOString(),
      amount: readTypedAmount(amount),
    }),
    save: saveWarranty,
    track: trackSavedWarranty,
  });
  // It needs the same ref that FormPage gets below, or there would be nothing to scroll.
  useShownAttachment(scrollView, attachment);

  // Gives the props that the text inputs share. They are spread first at each input, so a prop
  // written after them wins. Submitting from the keyboard submits the whole form.
  const text = (field: 'Store' | 'Brand' | 'ProductName' | 'SerialNumber' | 'Period') => ({
    form,
    // A long name runs on to the next line.
    multiline: true,
    onSubmitEditing: form.submit,
    label: t(`Profile.Warranties.DetailEdit.FieldLabel.${field}`),
    placeholder: t(`Profile.Warranties.DetailEdit.FieldPlaceholder.${field}`),
    accessibilityLabel: t(
      `accessibility:Profile.Warranties.DetailEdit.AccessibilityLabel.${field}`,
    ),
  });
  // This changes the visible label only. The field can be left empty because useWarrantyRules has
  // no rule for brand or serialNumber, so a rule added there should go with a plain label here.
  const optional = (field: 'Brand' | 'SerialNumber') => {
    const { label, ...props } = text(field);
    return {
      ...props,
      label: `${label} (${t('Profile.Warranties.DetailEdit.FieldLabel.Optional')})`,
    };
  };
  return (
    <FormPage ref={scrollView} testID="warrantyDetailEditScreen">
      <FormAccessibleErrorSummary
        {...form.summary}
        errorLabel={t('GlobalComponents.FormAccessibleErrorSummary.BodyCopy')}
      />
      <TextFormField
        {...text('Store')}
        name="storeName"
        maxLength={LONGEST_TEXT}
        testID={makeTestID('storeNameInput')}
      />
      <TextFormField
        {...optional('Brand')}
        name="brand"
        maxLength={LONGEST_TEXT}
        testID={makeTestID('brandInput')}
      />
      <TextFormField
        {...text('ProductName')}
        name="productName"
        maxLength={LONGEST_TEXT}
        testID={makeTestID('productNameInput')}
      />
      <TextFormField
        {...optional('SerialNumber')}
        name="serialNumber"
        maxLength={LONGEST_TEXT}
        autoCorrect={false}
        testID={makeTestID('serialNumberInput')}
      />
      <TextFormField
        {...text('Period')}
        name="period"
        keyboardType="numeric"
        testID={makeTestID('periodInput')}
      />
      <FormInputRow>
        <PurchaseDayField
          form={form}
          name="boughtOn"
          label={t('Profile.Warranties.DetailEdit.FieldLabel.BoughtOn')}
          accessibilityLabel={t(
            'accessibility:Profile.Warranties.DetailEdit.AccessibilityLabel.BoughtOn',
          )}
          testID="boughtOnInput"
        />
        <PurchaseAmountField
          form={form}
          name="amount"
          label={t('Profile.Warranties.DetailEdit.FieldLabel.Amount')}
          accessibilityLabel={t(
            'accessibility:Profile.Warranties.DetailEdit.AccessibilityLabel.Amount',
          )}
          testID="amountInput"
        />
      </FormInputRow>
      <AttachmentField
        kind="Warranties"
        attachment={attachment}
        allowsPdf
        onOpenFile={handleOpenFile}
      />
      <SaveButton
        form={form}
        title={t('Profile.Warranties.DetailEdit.PrimaryButton')}
        testID="saveWarrantyButton"
      />
    </FormPage>
  );
}

/**
 * Limits typing in the four text inputs; the rules below check no length. It may stand below
 * WarrantyForm because it is read only when that renders.
 */
const LONGEST_TEXT = 32;

/** What was just picked stands at the end of a long form. */
function useShownAttachment(scrollView: FormPageRef, { file, isChanged }: Attachment) {
  // An attachment that was stored already gives undefined, so opening a warranty that has one
  // doesn't scroll the form away from its first field.
  const picked = isChanged ? file : undefined;
  useEffect(() => {
    if (!picked) return;
    // The short wait gives the picked file time to be laid out, as scrolling at once could stop at
    // the old end of the page. Picking another file or leaving the form within 100 ms cancels the
    // timer, and the ref may be null by the time it fires.
    const timer = setTimeout(() => scrollView.current?.scrollToEnd({ animated: true }), 100);
    return () => clearTimeout(timer);
  }, [picked, scrollView]);
}

/**
 * The rules are built in a hook because their messages come from the current translation.
 */
function useWarrantyRules() {
  const { t } = useTranslation();
  // Trimming comes before the required check, so a store name of spaces only is refused as empty.
  // For the period, 99 passes, 100 gets the max message, and 1.5 gets the typeError message
  // because only digits match.
  return object({
    storeName: string().trim().required(t('Profile.Warranties.DetailEdit.ErrorMessage.Store')),
    productName: string()
      .trim()
      .required(t('Profile.Warranties.DetailEdit.ErrorMessage.ProductName')),
    period: periodRule({
      required: t('Profile.Warranties.DetailEdit.ErrorMessage.Period.Required'),
      typeError: t('Profile.Warranties.DetailEdit.ErrorMessage.Period.TypeError'),
      max: t('Profile.Warranties.DetailEdit.ErrorMessage.Period.Max'),
    }),
    boughtOn: purchaseDayRule({
      typeError: t('Profile.Warranties.DetailEdit.ErrorMessage.BoughtOn.TypeError'),
      max: t('Profile.Warranties.DetailEdit.ErrorMessage.BoughtOn.Max'),
    }),
    amount: amountRule({
      required: t('Profile.Warranties.DetailEdit.ErrorMessage.Amount.Required'),
      typeError: t('Profile.Warranties.DetailEdit.ErrorMessage.Amount.TypeError'),
    }),
  });
}
