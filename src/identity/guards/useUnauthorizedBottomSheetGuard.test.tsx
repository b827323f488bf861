/*
 * Presses a component that uses the hook and checks that either the sheet is asked for or the
 * callback runs, never both. The sheet actions come from a context with a mock, so no sheet is
 * drawn.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { noop } from '@/app/helpers/functions';
import { BottomSheetActionsContext } from '@/ui/sheets/bottomSheetContexts';
import { INITIAL_AUTH_STATE } from '../session/authState';
import { useEncryptedStore } from '../session/useEncryptedStore';
import { useUnauthorizedBottomSheetGuard } from './useUnauthorizedBottomSheetGuard';

type Props = { callback?: (product: string) => void };

function Heart({ callback }: Props) {
  const mark = useUnauthorizedBottomSheetGuard({ title: 'Restricted', description: '', callback });
  return <Text onPress={() => mark('milk')}>heart</Text>;
}

/**
 * Returns whether the press asked for a sheet.
 */
function press(props: Props) {
  const showBottomSheet = jest.fn();
  const actions = { showBottomSheet, closeBottomSheet: noop, onBottomSheetClosed: noop };
  render(
    <BottomSheetActionsContext value={actions}>
      <Heart {...props} />
    </BottomSheetActionsContext>,
  );
  fireEvent.click(screen.getByText('heart'));
  return showBottomSheet.mock.calls.length > 0;
}

it.each([
  ['without an account the sheet comes up', false, true, true],
  ['with one the action runs', true, true, false],
  ['with nothing to run the sheet comes up for everybody', true, false, true],
])('%s', (_, isRegistered, hasCallback, isRestricted) => {
  // The access token is there in each case, so only the unregistered flag tells the customers
  // apart.
  useEncryptedStore.setState({
    ...INITIAL_AUTH_STATE,
    unregistered: !isRegistered,
    accessToken: 'access',
  });
  const callback = jest.fn();
  expect(press(hasCallback ? { callback } : {})).toBe(isRestricted);
  // Comparing the whole list of calls also proves that the action ran exactly once and got its
  // argument.
  expect(callback.mock.calls).toEqual(isRestricted ? [] : [['milk']]);
});
