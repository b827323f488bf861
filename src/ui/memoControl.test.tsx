/*
 * Types into two controlled fields and counts how often each is drawn. The form makes a new style
 * array and a new handler per field at every render, which a plain memo would take for changes.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { memoControl } from './memoControl';

type FieldProps = {
  name: string;
  value?: string;
  style: object[];
  onChangeText: (text: string) => void;
};

const drawn: string[] = [];
const Field = memoControl(({ name, value, onChangeText }: FieldProps) => {
  drawn.push(name);
  return (
    <input aria-label={name} value={value} onChange={(event) => onChangeText(event.target.value)} />
  );
});

/** Hands each field new settings every time, as screens do. */
function Form() {
  // The handlers below spread the `values` of their own render. If the street field still called
  // its first handler, the town would be emptied again.
  const [values, setValues] = useState<Record<string, string>>({ town: '', street: '' });
  return Object.keys(values).map((name) => (
    <Field
      key={name}
      name={name}
      value={values[name]}
      style={[{ flex: 1 }]}
      onChangeText={(text) => setValues({ ...values, [name]: text })}
    />
  ));
}

const type = (name: string, value: string) =>
  fireEvent.change(screen.getByLabelText(name), { target: { value } });

test('typing draws no other field, and none of them forgets what was typed in another', () => {
  render(<Form />);
  // Forgets the first drawing of both fields, so that only those caused by typing count.
  drawn.length = 0;
  type('town', 'Ghent');
  type('street', 'Main Street');
  expect(drawn).toEqual(['town', 'street']);
  expect(screen.getByLabelText<HTMLInputElement>('town').value).toBe('Ghent');
});
