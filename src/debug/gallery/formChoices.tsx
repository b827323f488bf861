/*
 * Shows the form inputs with which a value is picked or typed in a set shape. In most examples the
 * value lives in useState, goes down as a prop and comes back through the input's callback, so
 * they can be tried out; inputs with a fixed value show one state. Errors that depend on a choice
 * are worked out from the value at each render and not stored, so they go once the choice is made.
 * AutoSuggestInputs answers with a delay, which makes its loading state visible.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { AutoSuggestInput } from '@/ui/forms/AutoSuggestInput';
import { BoxedDigitsFormInput } from '@/ui/forms/BoxedDigitsFormInput';
import { CurrencyFormInput } from '@/ui/forms/CurrencyFormInput';
import { DateFormInput } from '@/ui/forms/DateFormInput';
import { FormInputRow } from '@/ui/forms/FormInputRow';
import { PhoneFormInput } from '@/ui/forms/PhoneFormInput';
import { PickerFormInput } from '@/ui/forms/PickerFormInput';
import { ToggleButtonGroupFormInput } from '@/ui/forms/ToggleButtonGroupFormInput';

/**
 * The last label is long on purpose, to show how the field copes with a text wider than itself.
 */
const COUNTRIES = [
  { label: 'Belgium', value: 'BE' },
  { label: 'France', value: 'FR' },
  { label: 'Luxembourg', value: 'LU' },
  { label: 'The Netherlands, of which the name is too long for the field', value: 'NL' },
];

export function PickerFormInputs() {
  const { styles } = useThemedStyles(themedStyles);
  const [country, setCountry] = useState('FR');
  // No country has an empty value, so this picker starts without a choice and in error. The error
  // and its text test the same condition and have to change together.
  const [nothing, setNothing] = useState('');
  return (
    <View style={styles.form}>
      <PickerFormInput
        label="Country"
        items={COUNTRIES}
        value={country}
        onValueChange={setCountry}
      />
      <PickerFormInput
        label="Country, not chosen yet"
        items={COUNTRIES}
        value={nothing}
        onValueChange={setNothing}
        isError={nothing === ''}
        subLabel={nothing === '' ? 'Choose your country' : undefined}
      />
    </View>
  );
}

/**
 * Taken once, when the module is first evaluated, so maximumDate is the same object at every
 * render and does not move on at midnight.
 */
const TODAY = new Date();

export function DateFormInputs() {
  const { styles } = useThemedStyles(themedStyles);
  // Months count from zero, so this is 31 January 1990. The hour is noon, which leaves room on
  // both sides before a shift of the clock would reach another day.
  const [birthDate, setBirthDate] = useState<Date | undefined>(new Date(1990, 0, 31, 12));
  const [purchaseDate, setPurchaseDate] = useState<Date>();
  return (
    <View style={styles.form}>
      <FormInputRow>
        <DateFormInput label="Birth date" value={birthDate} onChange={setBirthDate} />
        <DateFormInput
          label="Purchase date"
          value={purchaseDate}
          onChange={setPurchaseDate}
          maximumDate={TODAY}
          isError={!purchaseDate}
          subLabel={purchaseDate ? undefined : 'When did you buy it?'}
        />
      </FormInputRow>
    </View>
  );
}

export function PhoneFormInputAndCurrencyFormInput() {
  const { styles } = useThemedStyles(themedStyles);
  const [code, setCode] = useState('32');
  const [number, setNumber] = useState('');
  // The amount is text with a decimal comma, not a number. Its callback passes over an empty text,
  // so the state keeps the last amount that was not empty.
  const [amount, setAmount] = useState('12,50');
  return (
    <View style={styles.form}>
      <PhoneFormInput
        label="Mobile number"
        accessibilityLabel="Country code"
        countryCode={code}
        onCountryCodeChange={setCode}
        value={number}
        onChangeText={setNumber}
        placeholder="0470 12 34 56"
      />
      <PhoneFormInput
        label="Landline"
        accessibilityLabel="Country code of the landline"
        countryCode="352"
        onCountryCodeChange={() => {}}
        value="12"
        isError
        subLabel="This number is too short"
      />
      <FormInputRow>
        <CurrencyFormInput currency="€" label="At least" value="" />
        <CurrencyFormInput
          currency="€"
          label="At most"
          value={amount}
          onChangeText={(text) => text && setAmount(text)}
        />
      </FormInputRow>
    </View>
  );
}

export function BoxedDigitsFormInputs() {
  const { styles } = useThemedStyles(themedStyles);
  // Two of the six digits are filled in at the start, which shows filled and empty boxes together.
  const [code, setCode] = useState('12');
  return (
    <View style={styles.padded}>
      <BoxedDigitsFormInput
        accessibilityLabel="Verification code"
        codeLength={6}
        value={code}
        onChangeText={setCode}
      />
      <BoxedDigitsFormInput accessibilityLabel="Wrong code" codeLength={6} value="123456" isError />
    </View>
  );
}

export function ToggleButtonGroupFormInputs() {
  const { styles } = useThemedStyles(themedStyles);
  // The value is an array even where one choice is meant, so both groups share one shape and
  // differ by `exclusive`. In the second group, taking away 'Mon' and 'Wed' leaves an empty array,
  // and that brings up the error.
  const [gender, setGender] = useState(['F']);
  const [days, setDays] = useState(['Mon', 'Wed']);
  return (
    <View style={styles.form}>
      <ToggleButtonGroupFormInput
        label="Gender"
        items={[
          { title: 'Male', value: 'M' },
          { title: 'Female', value: 'F' },
        ]}
        value={gender}
        onValueChange={setGender}
        testID="genderInput"
      />
      <ToggleButtonGroupFormInput
        label="Several days"
        exclusive={false}
        items={['Mon', 'Tue', 'Wed', 'Thu'].map((day) => ({ title: day, value: day }))}
        value={days}
        onValueChange={setDays}
        isError={days.length === 0}
        subLabel={days.length === 0 ? 'Choose at least one' : undefined}
      />
    </View>
  );
}

const TOWNS = ['1000 Brussels', '1020 Laken', '1030 Schaarbeek', '1040 Etterbeek', '1050 Elsene'];

export function AutoSuggestInputs() {
  const { styles } = useThemedStyles(themedStyles);
  const [text, setText] = useState('');
  // The labels are kept with the text they were found for. Both texts start empty, so nothing is
  // loading at first; after typing '10' they differ until the timer stores '10' here as well.
  const [found, setFound] = useState<{ for: string; labels: string[] }>({ for: '', labels: [] });
  useEffect(() => {
    // Each change of text starts a new wait, so a search runs only once the text has stood still
    // for 700 ms. It looks for the text anywhere in the town and minds capitals: '103' leaves one
    // town, while '10' or an empty text leaves all five.
    const timer = setTimeout(
      () => setFound({ for: text, labels: TOWNS.filter((town) => town.includes(text)) }),
      700,
    );
    // Without this, the timer for '1' would still go off after '10' was typed and put back labels
    // for the older text. It also stops the timer when the example leaves the screen.
    return () => clearTimeout(timer);
  }, [text]);
  return (
    <View style={styles.form}>
      <AutoSuggestInput
        label="Postal code (try 10)"
        value={text}
        onChangeText={setText}
        onBlur={() => {}}
        onSelectItem={({ label }) => setText(label)}
        isLoading={found.for !== text}
        suggestions={found.labels.map((label) => ({ label }))}
        emptyResultText="Nothing found"
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  form: { paddingBottom: spacing.l },
  padded: { gap: spacing.l, paddingVertical: spacing.l },
}));
