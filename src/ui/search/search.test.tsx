/*
 * Renders the search bars and the results header into a DOM and checks what a user can find, press
 * and type there. The bars take their text from outside, so some tests pass a fixed `value` to see
 * what is reported, and one uses a small stateful screen to follow the whole round from typing to
 * clearing.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { showLanguage } from '@/i18n/engine';
import { ProductSearchButton } from './ProductSearchButton';
import { SearchBar } from './SearchBar';
import { SearchBarHeader } from './SearchBarHeader';
import { UniversalSearchResultsHeader } from './UniversalSearchResultsHeader';

// The tests find buttons by their translated names, such as 'Clear the search', so the language
// has to be set before any of them renders.
beforeAll(() => showLanguage('en'));

/**
 * Gives names in document order, so the comparisons check the order of the buttons as well. A
 * button without a label goes by its text, and no buttons give an empty list instead of an error.
 */
const buttonNames = () =>
  screen.queryAllByRole('button').map((button) => button.ariaLabel ?? button.textContent);

test('a bar that leads to a search is one button, with the scanner beside it', () => {
  const search = jest.fn();
  const scan = jest.fn();
  const { rerender } = render(
    <ProductSearchButton
      placeholder="Find a product"
      accessibilityLabelScan="Scan"
      onPress={search}
      onPressBarcodeScan={scan}
    />,
  );
  expect(screen.queryByRole('searchbox')).toBeNull();
  fireEvent.click(screen.getByText('Find a product'));
  // The counts are compared as a pair to show that neither press sets off the other handler as
  // well.
  expect([search.mock.calls.length, scan.mock.calls.length]).toEqual([1, 0]);
  fireEvent.click(screen.getByRole('button', { name: 'Scan' }));
  expect([search.mock.calls.length, scan.mock.calls.length]).toEqual([1, 1]);

  rerender(<ProductSearchButton placeholder="Find a product" isBarcodeScanningAllowed={false} />);
  expect(buttonNames()).toEqual(['Find a product']);
});

test('a bar to type in works without any handler', () => {
  render(<SearchBar placeholder="Find" value="tomato" showSearchIcon />);
  fireEvent.change(screen.getByRole('searchbox'), { target: { value: 'tomatoes' } });
  fireEvent.click(screen.getByRole('button', { name: 'Clear the search' }));
  // `value` is still 'tomato', so React puts the old text back after the change, and the clear
  // press has no handler that could empty it.
  expect(screen.getByRole<HTMLInputElement>('searchbox').value).toBe('tomato');
});

/**
 * Stands in for a screen that owns the text. The `undefined` among the navigation buttons checks
 * that empty places are skipped.
 */
function HeaderOfScreen({ text = '' }) {
  const [value, setValue] = useState(text);
  return (
    <SearchBarHeader
      placeholder="Find"
      value={value}
      onChangeText={setValue}
      onClear={() => setValue('')}
      enableBarcodeScan
      scanButtonAccessibilityLabel="Scan"
      navigationButtons={[undefined, { icon: 'FunctionalFilter', accessibilityLabel: 'Filter' }]}
    />
  );
}

test('the field in a header offers scanning while it is empty, clearing while it is not', () => {
  render(<HeaderOfScreen />);
  const field = screen.getByRole<HTMLInputElement>('searchbox');
  expect(buttonNames()).toEqual(['Scan', 'Filter']);
  expect(field.maxLength).toBe(120);

  // The header ignores changes while its field isn't focused, so without this step the 't' would
  // never reach `setValue`.
  act(() => field.focus());
  fireEvent.change(field, { target: { value: 't' } });
  expect(buttonNames()).toEqual(['Clear the search', 'Filter']);

  fireEvent.click(screen.getByRole('button', { name: 'Clear the search' }));
  expect(buttonNames()).toEqual(['Scan', 'Filter']);
  expect(document.activeElement).toBe(field);
});

test('text that comes while nobody types is not reported', () => {
  const onChangeText = jest.fn();
  render(<SearchBarHeader value="" onChangeText={onChangeText} />);
  const field = screen.getByRole('searchbox');
  fireEvent.change(field, { target: { value: 'restored' } });
  expect(onChangeText).not.toHaveBeenCalled();
  act(() => field.focus());
  // The first change was not taken over, so the field is back at '' and 'typed' counts as a new
  // change.
  fireEvent.change(field, { target: { value: 'typed' } });
  expect(onChangeText).toHaveBeenCalledWith('typed');
});

test('a term that the screen sets takes the focus', () => {
  const { rerender } = render(<SearchBarHeader value="" onChangeText={() => {}} />);
  expect(document.activeElement).toBe(document.body);
  // The header focuses its field in an effect that runs when `value` changes and skips empty text,
  // which is why the first render left the focus on the body.
  rerender(<SearchBarHeader value="from the history" onChangeText={() => {}} />);
  expect(document.activeElement).toBe(screen.getByRole('searchbox'));
});

test('results can be sorted and explained only where the screen offers it', () => {
  const sort = jest.fn();
  const { rerender } = render(<UniversalSearchResultsHeader title="3 products" />);
  expect(buttonNames()).toEqual([]);
  rerender(
    <UniversalSearchResultsHeader
      title="3 products"
      onPressInfo={() => {}}
      buttonProps={{ title: 'Price', accessibilityLabel: 'Sort by price', onPress: sort }}
    />,
  );
  // The sort button is listed by its accessibility label, although it shows 'Price'.
  expect(buttonNames()).toEqual(['How the results are ordered', 'Sort by price']);
  fireEvent.click(screen.getByText('Price'));
  expect(sort).toHaveBeenCalledTimes(1);
});
