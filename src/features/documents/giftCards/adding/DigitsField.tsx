import type { Path } from 'react-hook-form';
import { removeSpacesFromString } from '@/app/text/characters';
import { FormField } from '@/ui/forms/FormField';
import { FormInput, type FormInputProps } from '@/ui/forms/FormInput';
import type { ValidatedForm } from '@/ui/forms/useValidatedForm';
import type { GiftCardValues } from './useAddGiftCardForm';

type Props = Omit<FormInputProps, 'value' | 'isError' | 'onChangeText'> & {
  form: Pick<ValidatedForm<GiftCardValues>, 'control'>;
  name: Extract<Path<GiftCardValues>, 'barcode' | 'securityCode'>;
  /** What is wrong with what was last put in, and didn't get into the form. */
  inputError?: string;
  onEdit?: () => void;
};

/** Cards print their number in groups: blanks that are typed with it vanish. */
export const DigitsField = ({ form, name, inputError, subLabel, onEdit, ...props }: Props) => (
  <FormField form={form} name={name}>
    {({ error = inputError, onChange, ...field }) => (
      <FormInput
        keyboardType="numeric"
        // A browser would offer the customer's bank cards.
        autoComplete="off"
        {...props}
        {...field}
        isError={error !== undefined}
        subLabel={error ?? subLabel}
        onChangeText={(text) => {
          onEdit?.();
          onChange(removeSpacesFromString(text));
        }}
      />
    )}
  </FormField>
);
