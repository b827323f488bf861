/*
 * Two amount fields in a row, with one error line below them. The values live in the parent's
 * filter: what is typed goes up as text and comes back through the props. Only whether someone is
 * typing is kept here, to hold back the error.
 */
import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { CurrencyFormInput } from '@/ui/forms/CurrencyFormInput';
import { FormInputRow } from '@/ui/forms/FormInputRow';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import type { DocumentFilter } from '../digital/documentFilter';
import { FilterError } from './FilterError';
import type { FilterErrors } from './filterRules';

type AmountFilterProps = {
  filter: DocumentFilter;
  error: FilterErrors['minAmount'] | FilterErrors['maxAmount'];
  onChange: (values: DocumentFilter) => void;
};

/** How much the customer paid. What is wrong shows once they have finished typing. */
export function AmountFilter({ filter, error, onChange }: AmountFilterProps) {
  const { t } = useTranslation();
  // Shared by both fields, so typing in either one hides the error of both.
  const [isTyping, setIsTyping] = useState(false);
  const shownError = isTyping ? undefined : error;
  // Builds the props that the two inputs share. A missing amount becomes an empty text, but 0
  // stays '0'. The error's own name tells which field to mark: one that begins with 'minAmount',
  // in upper or lower case, marks the first.
  const field = (name: 'minAmount' | 'maxAmount') => ({
    value: String(filter[name] ?? ''),
    // Passes just the field that changed, not the whole filter.
    onChangeText: (text: string) => onChange({ [name]: text }),
    onFocus: () => setIsTyping(true),
    onBlur: () => setIsTyping(false),
    currency: t('Profile.DigitalReceiptsAndWarranties.Filter.Amount.FieldValue.Currency'),
    isError: shownError?.toLowerCase().startsWith(name.toLowerCase()),
    testID: name,
  });
  return (
    <>
      <SectionHeader
        title={t('Profile.DigitalReceiptsAndWarranties.Filter.Amount.SectionHeader')}
      />
      <FormInputRow>
        <CurrencyFormInput
          {...field('minAmount')}
          label={t('Profile.DigitalReceiptsAndWarranties.Filter.Amount.Min.Label')}
        />
        <CurrencyFormInput
          {...field('maxAmount')}
          label={t('Profile.DigitalReceiptsAndWarranties.Filter.Amount.Max.Label')}
        />
      </FormInputRow>
      <FilterError error={shownError} />
    </>
  );
}
