/*
 * Drives a real form of three fields through `useValidatedForm` and checks where the focus goes,
 * when a mistake shows or goes, what is sent and what is drawn again. The tests act as a customer
 * does, by typing, leaving a field and pressing, and read the result from the page. They share two
 * mocks, whose calls are forgotten before each test, and the screen reader setting, which is
 * switched off again after each.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { object, ref, string } from 'yup';
import { useA11yStore } from '@/app/device/useA11yStore';
import { Button } from '../buttons/Button';
import { useToastStore } from '../toasts/toastStore';
import { FormAccessibleErrorSummary } from './FormAccessibleErrorSummary';
import { TextFormField } from './TextFormField';
import { useValidatedForm } from './useValidatedForm';

/** The schema lists the fields from bottom to top, so that its order can't be what counts. */
const schema = object({
  repeated: string().oneOf([ref('postalCode')], 'Not the same'),
  postalCode: string().required('Enter your postal code'),
  cardNumber: string().required('Enter your card number'),
});

/**
 * The order of the keys is the order on the screen: `FIELDS` draws by it and the hook searches by
 * it. With everything empty, `cardNumber` and `postalCode` are both wrong, and `cardNumber` has to
 * win though the schema names it last.
 */
const defaultValues = { cardNumber: '', postalCode: '', repeated: '' };
const FIELDS = Object.keys(defaultValues) as (keyof typeof defaultValues)[];

const onSubmit = jest.fn();
/**
 * Called each time `Form` is drawn, so that a test can tell a redraw of the whole form from that
 * of one field.
 */
const draw = jest.fn();

function Form() {
  const form = useValidatedForm({ defaultValues, validationSchema: schema, onSubmit });
  draw();
  return (
    <>
      <FormAccessibleErrorSummary {...form.summary} errorLabel="Problems" />
      {FIELDS.map((name) => (
        <TextFormField
          key={name}
          form={form}
          name={name}
          label={name}
          onSubmitEditing={form.submit}
        />
      ))}
      <Button.Primary title="Save" onPress={form.submit} />
    </>
  );
}

const save = () => fireEvent.click(screen.getByRole('button', { name: 'Save' }));
const field = (name: string) => screen.getByRole('textbox', { name });
/**
 * The check after a change is asynchronous; the awaited `act` lets it end before the test goes on.
 */
const type = (name: string, value: string) =>
  act(async () => fireEvent.change(field(name), { target: { value } }));
// This forgets the calls but keeps implementations, so a test that needs a certain answer from
// `onSubmit` sets its own.
beforeEach(() => jest.clearAllMocks());
afterEach(() => act(() => useA11yStore.setState({ screenReaderEnabled: false })));

test('a failed submit leads to the first mistake on the screen, typing leads nowhere', async () => {
  render(<Form />);
  save();
  await waitFor(() => expect(document.activeElement).toBe(field('cardNumber')));

  await type('cardNumber', '1');
  save();
  await waitFor(() => expect(document.activeElement).toBe(field('postalCode')));

  // An empty `cardNumber` is a mistake above `postalCode` again, yet no new attempt was counted,
  // so the focus has to stay.
  await type('cardNumber', '');
  expect(document.activeElement).toBe(field('postalCode'));
  expect(onSubmit).not.toHaveBeenCalled();
});

test('the submit key leads back to the field that it was pressed in', async () => {
  render(<Form />);
  act(() => field('cardNumber').focus());
  fireEvent.keyDown(field('cardNumber'), { key: 'Enter' });
  // The key first takes the focus out of the field. Without this line, the wait below would also
  // pass if the focus had never moved.
  expect(document.activeElement).toBe(document.body);
  await waitFor(() => expect(document.activeElement).toBe(field('cardNumber')));
});

test('with a screen reader it leads to the summary, which reads the problems', async () => {
  act(() => useA11yStore.setState({ screenReaderEnabled: true }));
  render(<Form />);
  save();
  // Two messages and not three: `repeated` and `postalCode` are both empty, hence equal.
  await waitFor(() =>
    expect(document.activeElement?.getAttribute('aria-label')).toBe(
      'Problems: \nEnter your postal code\nEnter your card number',
    ),
  );
});

test('a mistake shows once its field was left, and goes with whatever change mends it', async () => {
  render(<Form />);
  await type('postalCode', '9000');
  // 900 differs from 9000, so the mistake is already there, but it stays hidden until the field is
  // left.
  await type('repeated', '900');
  expect(screen.queryByText('Not the same')).toBeNull();
  await act(async () => fireEvent.blur(field('repeated')));
  expect(screen.getByText('Not the same')).toBeTruthy();
  // The mended field is `repeated`, though the change is in `postalCode`: all rules have to run
  // with every change.
  await type('postalCode', '900');
  expect(screen.queryByText('Not the same')).toBeNull();
});

test('what the server refuses shows until something changes, and a form is sent once', async () => {
  // Holds the server's answer back, so that the test can press again while the form is being sent.
  const answer = Promise.withResolvers<void>();
  onSubmit.mockImplementation(async (_values, form) => {
    await answer.promise;
    form.setError('cardNumber', { message: 'Unknown card' });
  });
  render(<Form />);
  await type('cardNumber', ' 1 ');
  await type('postalCode', '9000');
  await type('repeated', '9000');
  // Two presses in one step: the second comes before the button could be drawn as busy.
  await act(async () => {
    save();
    save();
  });
  await act(async () => save());
  await act(async () => answer.resolve());
  expect(onSubmit).toHaveBeenCalledTimes(1);
  expect(onSubmit.mock.lastCall?.[0]).toMatchObject({ cardNumber: ' 1 ' });
  expect(screen.getByText('Unknown card')).toBeTruthy();
  await waitFor(() => expect(document.activeElement).toBe(field('cardNumber')));
  // Leaving a field changes no value, so the refusal stays, although the schema finds nothing
  // wrong.
  await act(async () => fireEvent.blur(field('cardNumber')));
  expect(screen.getByText('Unknown card')).toBeTruthy();
  await type('postalCode', '900');
  expect(screen.queryByText('Unknown card')).toBeNull();
});

test('who has left the form hears what the server refused', async () => {
  let isFocused = true;
  onSubmit.mockImplementation((_values, form) =>
    form.setError('cardNumber', { message: 'Unknown card' }),
  );
  // The hook asks `isFocused` at the moment of the refusal, so changing the variable is enough and
  // nothing has to be rendered again.
  const navigation = { isFocused: () => isFocused } as never;
  render(
    <NavigationContext value={navigation}>
      <Form />
    </NavigationContext>,
  );
  await type('cardNumber', '1');
  await type('postalCode', '9000');
  await type('repeated', '9000');
  await act(async () => save());
  expect(useToastStore.getState().toast.visible).toBe(false);

  isFocused = false;
  await type('cardNumber', '2');
  await act(async () => save());
  expect(useToastStore.getState().toast).toMatchObject({ visible: true, text: 'Unknown card' });
});

test('typing draws its own field alone', async () => {
  render(<Form />);
  await type('cardNumber', '1');
  // The first character mends `cardNumber` and brings up what is wrong elsewhere, which may draw
  // the form. From 1 to 12 to 123 the mistakes stay the same, so nothing may.
  draw.mockClear();
  await type('cardNumber', '12');
  await type('cardNumber', '123');
  expect(draw).not.toHaveBeenCalled();
});
