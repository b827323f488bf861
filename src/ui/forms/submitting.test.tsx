import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { useFormik } from 'formik';
import { object, string } from 'yup';
import { useA11yStore } from '@/app/device/useA11yStore';
import { useAccessibilityFocus } from '../accessibility/useAccessibilityFocus';
import { Button } from '../buttons/Button';
import { FormAccessibleErrorSummary } from './FormAccessibleErrorSummary';
import { FormInput } from './FormInput';
import { useFocusFirstInvalidFormInput } from './useFocusFirstInvalidFormInput';

const FIELDS = ['cardNumber', 'postalCode'] as const;

/** The schema lists the fields from bottom to top, so that its order can't be what counts. */
const schema = object({
  postalCode: string().required('Enter your postal code'),
  cardNumber: string().required('Enter your card number'),
});

function Form() {
  const [summaryRef, focusAccessibility] = useAccessibilityFocus();
  const form = useFormik({
    initialValues: { cardNumber: '', postalCode: '' },
    validationSchema: schema,
    onSubmit: () => {},
  });
  const refs = useFocusFirstInvalidFormInput({
    ...form,
    fieldsOrderedTopToBottom: FIELDS,
    focusAccessibility,
  });
  return (
    <>
      <FormAccessibleErrorSummary ref={summaryRef} errors={form.errors} errorLabel="Problems" />
      {FIELDS.map((name) => (
        <FormInput
          key={name}
          ref={refs[name]}
          label={name}
          value={form.values[name]}
          onChangeText={form.handleChange(name)}
          onBlur={form.handleBlur(name)}
          onSubmitEditing={form.submitForm}
        />
      ))}
      <Button.Primary title="Save" onPress={form.submitForm} />
    </>
  );
}

const save = () => fireEvent.click(screen.getByRole('button', { name: 'Save' }));
const field = (name: string) => screen.getByRole('textbox', { name });
afterEach(() => act(() => useA11yStore.setState({ screenReaderEnabled: false })));

test('a failed submit leads to the first mistake on the screen, typing leads nowhere', async () => {
  render(<Form />);
  save();
  await waitFor(() => expect(document.activeElement).toBe(field('cardNumber')));

  fireEvent.change(field('cardNumber'), { target: { value: '1' } });
  save();
  await waitFor(() => expect(document.activeElement).toBe(field('postalCode')));

  fireEvent.change(field('cardNumber'), { target: { value: '' } });
  await act(async () => {});
  expect(document.activeElement).toBe(field('postalCode'));
});

test('the submit key leads back to the field that it was pressed in', async () => {
  render(<Form />);
  act(() => field('cardNumber').focus());
  fireEvent.keyDown(field('cardNumber'), { key: 'Enter' });
  expect(document.activeElement).toBe(document.body);
  await act(() => new Promise((settle) => setTimeout(settle, 20)));
  expect(document.activeElement).toBe(field('cardNumber'));
});

test('with a screen reader it leads to the summary, which reads the problems', async () => {
  act(() => useA11yStore.setState({ screenReaderEnabled: true }));
  render(<Form />);
  save();
  await waitFor(() =>
    expect(document.activeElement?.getAttribute('aria-label')).toBe(
      'Problems: \nEnter your postal code\nEnter your card number',
    ),
  );
});

test.each([
  ['with the end of the submit', false],
  ['while it is under way', true],
])('errors that come %s move the focus once', (_, isStillSubmitting) => {
  const { result, rerender } = renderHook(
    ({ errors, isSubmitting }) =>
      useFocusFirstInvalidFormInput({
        fieldsOrderedTopToBottom: FIELDS,
        errors,
        isSubmitting,
        focusAccessibility: jest.fn(),
      }),
    { initialProps: { errors: {}, isSubmitting: true } },
  );
  const focus = jest.fn();
  result.current.postalCode.current = { focus } as never;
  const errors = { unknown: 'x', postalCode: 'y' };
  rerender({ errors, isSubmitting: isStillSubmitting });
  rerender({ errors, isSubmitting: false });
  expect(focus).toHaveBeenCalledTimes(1);
});
