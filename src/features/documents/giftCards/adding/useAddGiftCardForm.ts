/*
 * Holds the state and the rules of the form and sends the card. A submit ends in onSuccess or in
 * readAddingFailure, which separates a fault of the number from other failures. Faults of the
 * number are remembered in refusals, and these feed back into the validation rules, so a number
 * once refused fails there without another request. Scans enter through an effect that writes them
 * into the barcode field.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { boolean, object, string } from 'yup';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { useTranslation } from '@/i18n/useTranslation';
import { type FormOptions, useValidatedForm } from '@/ui/forms/useValidatedForm';
import { addGiftCard } from './addGiftCard';
import { type Refusal, readAddingFailure } from './addingFailure';

export type GiftCardValues = { barcode: string; securityCode: string; terms: boolean };

type Options = Pick<FormOptions<GiftCardValues>, 'scrollViewRef'> & {
  /** What the camera has seen last. */
  scannedBarcode: string | undefined;
  onSuccess: () => void;
};

export function useAddGiftCardForm({ scannedBarcode, scrollViewRef, onSuccess }: Options) {
  const { t } = useTranslation();
  const tellFailure = useTellFailure();
  const [refusals, setRefusals] = useState<Refusals>({});
  const form = useValidatedForm<GiftCardValues>({
    defaultValues: { barcode: '', securityCode: '', terms: false },
    validationSchema: useGiftCardRules(refusals),
    scrollViewRef,
    async onSubmit({ barcode, securityCode }, { setError }) {
      Keyboard.dismiss();
      try {
        await addGiftCard({ physicalGiftCardNumber: barcode, securityCode });
      } catch (error) {
        const { refusal, message } = readAddingFailure(error);
        if (refusal) {
          // Trimmed, because the rules look the number up after yup's trim(). setError() shows the
          // message now; the remembered refusal brings it back in later validations, which would
          // otherwise find nothing wrong.
          setRefusals((before) => ({ ...before, [barcode.trim()]: refusal }));
          setError('barcode', { message: t(REFUSALS[refusal]) });
        }
        if (message) tellFailure(error, { ...message, message: t(message.text) });
        return;
      }
      // Outside the try, so an error thrown by onSuccess isn't reported as a card that couldn't be
      // added.
      onSuccess();
    },
  });
  const { setValue } = form;
  // As an effect event it can use the current setValue without being a dependency; the effect
  // below then runs for a new scan only, not after each render.
  const fillIn = useEffectEvent((barcode: string) => setValue('barcode', barcode));
  // Only when it is another one: who has corrected the number since keeps it.
  useEffect(() => {
    if (isCardNumber(scannedBarcode)) fillIn(scannedBarcode);
  }, [scannedBarcode]);
  return form;
}

/** By the number of the card. */
type Refusals = { readonly [barcode: string]: Refusal };

const REFUSALS = {
  blocked: 'Profile.GiftCards.Add.BarCode.ErrorMessage.Blocked',
  unknown: 'Profile.GiftCards.Add.BarCode.ErrorMessage.WrongBarCode',
} as const;

/** The camera also reads the codes of products, parcels and tickets. */
export const isCardNumber = (scanned: string | undefined): scanned is string => !!Number(scanned);

function useGiftCardRules(refusals: Refusals) {
  const { t } = useTranslation();
  const text = (rule: 'BarCode' | 'SecurityCode') => ({
    missing: t(`Profile.GiftCards.Add.${rule}.ErrorMessage.Required`),
    noDigits: t(`Profile.GiftCards.Add.${rule}.ErrorMessage.OnlyNumbers`),
  });
  // Makes a yup test, where true means passed. With { '1': 'unknown' }, the number '1' passes the
  // test for blocked and fails the one for unknown, while '2' passes both.
  const isNotRefusedAs = (refusal: Refusal) => (barcode: string | undefined) =>
    refusals[barcode ?? ''] !== refusal;
  return object({
    barcode: string()
      .trim()
      .required(text('BarCode').missing)
      .matches(DIGITS, text('BarCode').noDigits)
      .test('is not blocked', t(REFUSALS.blocked), isNotRefusedAs('blocked'))
      .test('is known', t(REFUSALS.unknown), isNotRefusedAs('unknown')),
    securityCode: string()
      .trim()
      .required(text('SecurityCode').missing)
      .matches(DIGITS, text('SecurityCode').noDigits)
      .length(4, t('Profile.GiftCards.Add.SecurityCode.ErrorMessage.MinLength')),
    terms: boolean().isTrue(t('Profile.GiftCards.Add.Terms.ErrorMessage.Required')),
  });
}

/**
 * Leading zeros are fine: '0042' matches, '12.5' doesn't.
 */
const DIGITS = /^\d+$/;
