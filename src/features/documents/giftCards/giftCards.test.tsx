/*
 * Follows one gift card from its row in the list to its detail page, with both data hooks mocked
 * and the real screens registered. Each case first sets the status of the shared `mockCard`, then
 * puts it into one of the two sections and renders the navigator. The checks cover the text of the
 * row, the instructions on the detail page and the state of the button for the code.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { GiftCardStatus } from '@/api/schema/enums';
import { setupI18n } from '@/app/language/setupI18n';
import { PhoneWindow } from '@/app/testing/PhoneWindow';
import { getNavigator } from '@/navigation/createNavigators';
import { NavContainer } from '@/navigation/NavContainer';
import { registerScreens } from '@/navigation/registry';
import { screens } from '../screens';

const mockCard = {
  id: 'gift',
  name: 'Birthday',
  availableAmount: 12.5,
  validUntil: '2027-01-13T12:00:00',
  daysUntilExpiration: 1,
  status: undefined as GiftCardStatus | undefined,
};
let mockLists = {};
// Jest lifts this call above the imports. The hook reads `mockLists` only when it is called, so
// the object that a test assigns later is the one the screens get.
jest.mock('./useGiftCards', () => ({ useGiftCards: () => mockLists }));
jest.mock('./useGiftCardDetails', () => ({
  useGiftCardDetails: () => ({ giftCardDetails: mockCard }),
}));

const GiftCardsNavigator = getNavigator('GiftCardsNavigator');

beforeEach(async () => {
  sessionStorage.clear();
  await setupI18n();
  registerScreens([{ ...screens, frames: {} }]);
});

const HOW_TO_USE = 'How do you use your voucher?';
const EXPIRED = 'Voucher expired?';
const AMOUNT = '€ 12,50';

test.each([
  ['Valid', 'valid', 'Valid until 13/01/2027', AMOUNT, HOW_TO_USE, 'can show the code'],
  ['ExpiresSoon', 'valid', 'Expires in 1 day', AMOUNT, HOW_TO_USE, 'can show the code'],
  ['Blocked', 'valid', 'Temporarily blocked', AMOUNT, HOW_TO_USE, 'not now'],
  ['Expired', 'invalid', 'Expired on 13/01/2027', '', EXPIRED, 'no code'],
  ['Used', 'invalid', '', '', undefined, 'no code'],
] as const)('%s', async (status, section, line, amount, instructions, code) => {
  mockCard.status = GiftCardStatus[status];
  mockLists = { validGiftCards: [], invalidGiftCards: [], isKnown: true };
  Object.assign(mockLists, { [`${section}GiftCards`]: [mockCard] });
  render(
    <PhoneWindow>
      <NavContainer>
        <GiftCardsNavigator />
      </NavContainer>
    </PhoneWindow>,
  );
  const row = await screen.findByTestId('gift');
  // The formatted amount has a no-break space where `AMOUNT` has a plain one. A valid card reads
  // "BirthdayValid until 13/01/2027€ 12,50" as a whole, a used one just "Birthday".
  expect(row.textContent?.replace('\u00a0', ' ')).toBe(`Birthday${line}${amount}`);

  await act(async () => fireEvent.click(row));
  await screen.findByText('Reference number');
  const titles = [HOW_TO_USE, EXPIRED].filter((title) => screen.queryByText(title));
  expect(titles).toEqual(instructions ? [instructions] : []);
  const button = screen.queryByRole('button', { name: 'Show Yelto QR code' });
  const isOff = button?.getAttribute('aria-disabled') === 'true';
  expect(button ? (isOff ? 'not now' : 'can show the code') : 'no code').toBe(code);
});
