/*
 * Checks by roles and accessible names how parts of a list behave in a browser: which handler of a
 * message a press reaches, what describes a section header, and when the content of a collapsible
 * row exists.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { showLanguage } from '@/i18n/engine';
import { Text } from '../text/Text';
import { CollapsibleListItem } from './CollapsibleListItem';
import { MessageListItem } from './MessageListItem';
import { SectionHeader } from './SectionHeader';

// The first test finds its link by the English word 'FAQs', which comes from a translation key, so
// the language has to be set before anything renders.
beforeAll(() => showLanguage('en'));

test('pressing the link or the button of a message does only that', () => {
  const onPress = jest.fn();
  const onPressButton = jest.fn();
  const onPres = jest.fn();
  render(
    <MessageListItem
      title="Questions?"
      onPress={onPress}
      buttonTitle="Call us"
      onPressButton={onPressButton}
      subtitleCombinedLinkText={{
        translationKey: 'Profile.CustomerServices.ContactUs.BodyCopy',
        color: 'rgba(0, 0, 0, 1)',
        onPres,
      }}
    />,
  );
  fireEvent.click(screen.getByRole('link', { name: 'FAQs' }));
  fireEvent.click(screen.getByRole('button', { name: 'Call us' }));
  // Clicks bubble up the page, so the 0 for the row's `onPress` is what shows that the link and
  // the button kept theirs to themselves.
  expect([onPres, onPressButton, onPress].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 0]);

  // Shows that the row does react to a press elsewhere; otherwise the 0 above would prove nothing.
  fireEvent.click(screen.getByRole('heading', { name: 'Questions?' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a section header describes itself by its subtitle', () => {
  render(<SectionHeader title="Fruit" subtitle="3 products" />);
  // The description is a reference: `aria-describedby` holds the id of the element that has the
  // subtitle as its text.
  const id = screen.getByRole('heading', { name: 'Fruit' }).getAttribute('aria-describedby') ?? '';
  expect(document.getElementById(id)?.textContent).toBe('3 products');
});

test('a folded row has no content; a press unfolds it', () => {
  render(
    <CollapsibleListItem title="Allergens">
      {'bare words are left out'}
      <CollapsibleListItem.CollapsibleContent>
        <Text.Body>Nuts</Text.Body>
      </CollapsibleListItem.CollapsibleContent>
    </CollapsibleListItem>,
  );
  // `queryByText` answers null where `getByText` would throw. Null means that the content is
  // absent from the page, not merely hidden.
  expect(screen.queryByText('Nuts')).toBeNull();
  expect(screen.queryByText('bare words are left out')).toBeNull();
  // `expanded` is matched against `aria-expanded`, so the button is found by its state as well as
  // by its name.
  fireEvent.click(screen.getByRole('button', { name: 'Allergens', expanded: false }));
  expect(screen.getByText('Nuts')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Allergens', expanded: true })).toBeTruthy();
});
