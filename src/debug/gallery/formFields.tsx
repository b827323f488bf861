/*
 * Shows text inputs in two ways: tied to a form that validates them, and loose with each state set
 * by hand. In the first, useValidatedForm joins the default values, the yup schema and the submit
 * handler into one `form` object, which the fields, the error summary and the button all share. In
 * the second, two inputs keep their text in useState and the others have fixed props.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { object, string } from 'yup';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { FormAccessibleErrorSummary } from '@/ui/forms/FormAccessibleErrorSummary';
import { FormInput } from '@/ui/forms/FormInput';
import { FormInputRow } from '@/ui/forms/FormInputRow';
import { TextFormField } from '@/ui/forms/TextFormField';
import { useValidatedForm } from '@/ui/forms/useValidatedForm';

/**
 * The keys have to match the default values and the `name` of each field below. The 13 here also
 * returns as maxLength on the card number, so the two numbers change together.
 */
const schema = object({
  cardNumber: string().required('Enter your card number').length(13, 'A card number has 13 digits'),
  postalCode: string().required('Enter your postal code'),
  houseNumber: string().required('Enter your house number'),
});

export function FormWithAccessibleErrorSummary() {
  const { styles, theme } = useThemedStyles(themedStyles);
  const [isSaved, setIsSaved] = useState(false);
  const form = useValidatedForm({
    defaultValues: { cardNumber: '', postalCode: '', houseNumber: '' },
    validationSchema: schema,
    // Nothing sets this back to false, so the button goes on saying 'Saved' until the example is
    // mounted anew.
    onSubmit: () => setIsSaved(true),
  });
  // errorLabel comes after the spread summary, so it wins if the summary has a property of that
  // name.
  return (
    <View style={styles.form}>
      <FormAccessibleErrorSummary {...form.summary} errorLabel="Solve the following problems" />
      <TextFormField
        form={form}
        name="cardNumber"
        label="Card number"
        keyboardType="number-pad"
        maxLength={13}
        rightIcon={<Icon source="ToolsBarcodeScan" color={theme.colors.colorNeutral600} />}
      />
      <FormInputRow>
        <TextFormField form={form} name="postalCode" label="Postal code" />
        <TextFormField form={form} name="houseNumber" label="House number" />
      </FormInputRow>
      <Button.Primary
        title={isSaved ? 'Saved' : 'Save'}
        containerStyle={styles.button}
        onPress={form.submit}
      />
    </View>
  );
}

export function FormInputs() {
  const { styles } = useThemedStyles(themedStyles);
  const [name, setName] = useState('');
  // The line break in the starting text makes the multiline input show more than one line from the
  // start.
  const [notes, setNotes] = useState('Two lines of notes,\nthe second of which is here.');
  return (
    <View style={styles.form}>
      <FormInput
        label="List name"
        placeholder="Groceries"
        subLabel="You can change this later"
        value={name}
        onChangeText={setName}
      />
      <FormInput
        label="Email address, with a label so long that it needs a second line on a phone"
        value="someone@"
        isError
        subLabel="This doesn't look like an email address"
      />
      <FormInput label="Notes" multiline value={notes} onChangeText={setNotes} />
      <FormInput label="Customer number" disabled value="1234 5678" />
      <FormInput accessibilityLabel="Without a label" placeholder="Without a label" />
      <FormInputRow>
        <FormInput label="Day" placeholder="31" />
        <FormInput label="Month" placeholder="12" />
        <FormInput label="Year" placeholder="1990" />
      </FormInputRow>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  form: { paddingBottom: spacing.l },
  button: { marginTop: spacing.l, marginHorizontal: spacing.m },
}));
