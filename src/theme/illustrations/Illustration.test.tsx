/*
 * Makes the import of one drawing fail and checks that the text beside it survives.
 */
import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { untilQuiet } from '@/app/testing/untilQuiet';
import { Illustration } from './Illustration';

// The factory throws when the module is first asked for, as a failed fetch would.
jest.mock('./drawings/SuccessLoggedIn', () => {
  throw new Error('no connection');
});

test('a drawing that cannot be loaded leaves the screen alone', async () => {
  render(
    <>
      <Illustration source="SuccessLoggedIn" testID="drawing" />
      <Text>Welcome</Text>
    </>,
  );
  // The failure arrives asynchronously, so the checks wait for it.
  await act(untilQuiet);
  expect(screen.getByText('Welcome')).toBeTruthy();
  expect(screen.getByTestId('drawing').innerHTML).not.toContain('svg');
});
