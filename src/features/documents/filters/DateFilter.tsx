/*
 * Renders the two day fields of the document filter, with one line below them for the error they
 * cause together. The values arrive in `filter` as texts, are parsed into days for the inputs and
 * go back through `onChange` as texts. The parent merges the change into its filter, works out the
 * error anew and hands both down again, so the chosen days are not kept here.
 */
import { useState } from 'react';
import { formatAsISODate } from '@/app/dates/formatDate';
import { parseDate } from '@/app/dates/parseDate';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { useTranslation } from '@/i18n/useTranslation';
import { getToday } from '@/ui/forms/calendarDate';
import { DateFormInput } from '@/ui/forms/DateFormInput';
import { FormInputRow } from '@/ui/forms/FormInputRow';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { type DocumentFilter, minimumReceiptDate } from '../digital/documentFilter';
import { FilterError } from './FilterError';
import type { FilterErrors } from './filterRules';

type DateFilterProps = {
  filter: DocumentFilter;
  error: FilterErrors['toDate'];
  onChange: (values: DocumentFilter) => void;
};

/** Between which days the customer went shopping. */
export function DateFilter({ filter, error, onChange }: DateFilterProps) {
  const { t } = useTranslation();
  const { appLanguage } = useAppLanguage();
  // The initializer runs on the first render, so both limits stay put while the component is
  // mounted, even past midnight.
  const [limits] = useState(() => ({
    minimumDate: minimumReceiptDate(),
    maximumDate: getToday(),
  }));
  const field = (name: 'fromDate' | 'toDate') => ({
    ...limits,
    value: parseDate(filter[name]),
    // Hands back just the field that changed, so the parent has to merge it. The fixed time gives
    // two picks of one day the same text, which the comparison in `getFilterErrors` relies on.
    onChange: (day: Date) => onChange({ [name]: formatAsISODate(day, '00:00') }),
    confirmLabel: t('GlobalComponents.DatePicker.ButtonPrimary'),
    locale: appLanguage,
    testID: name,
  });
  return (
    <>
      <SectionHeader title={t('Profile.DigitalReceiptsAndWarranties.Filter.Date.SectionHeader')} />
      <FormInputRow>
        <DateFormInput
          {...field('fromDate')}
          label={t('Profile.DigitalReceiptsAndWarranties.Filter.Date.FromDate.Label')}
          placeholder={t('Profile.DigitalReceiptsAndWarranties.Filter.Date.FromDate.Placeholder')}
        />
        <DateFormInput
          {...field('toDate')}
          label={t('Profile.DigitalReceiptsAndWarranties.Filter.Date.ToDate.Label')}
          placeholder={t('Profile.DigitalReceiptsAndWarranties.Filter.Date.ToDate.Placeholder')}
          isError={error !== undefined}
        />
      </FormInputRow>
      <FilterError error={error} />
    </>
  );
}
