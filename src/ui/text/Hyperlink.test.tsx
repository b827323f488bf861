/*
 * Renders one sentence with up to three links and checks its words, the links it offers and the
 * addresses they open. English is loaded first because the expected words are the English text of
 * the key, and `openUrl` is mocked so that a press only leaves a record.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useA11yStore } from '@/app/device/useA11yStore';
import { openUrl } from '@/app/links/openUrl';
import { showLanguage } from '@/i18n/engine';
import { Hyperlink } from './Hyperlink';

jest.mock('@/app/links/openUrl', () => ({ openUrl: jest.fn() }));
beforeAll(() => showLanguage('en'));
afterEach(() => act(() => useA11yStore.setState({ screenReaderEnabled: false })));

const LINKS = ['A', 'B', 'C'].map((text) => ({ text, url: `https://example.com/${text}` }));
const SENTENCE = 'I have been able to read and agree to the ';
const renderLinks = (links = LINKS, andString?: string) =>
  render(
    <Hyperlink
      templateStringKey="GlobalComponents.TermsAndConditions.Accept"
      links={links}
      andString={andString}
    />,
  ).container.textContent;

// The exact match also shows that no mark is left between the pieces. Without links the sentence
// simply ends in its blank.
test.each([
  [3, 'and', 'A, B and C'],
  [3, undefined, 'A, B, C'],
  [2, 'and', 'A and B'],
  [1, 'and', 'A'],
  [0, 'and', ''],
])('%p links joined by %p', (count, andString, expected) => {
  expect(renderLinks(LINKS.slice(0, count), andString)).toBe(SENTENCE + expected);
  expect(screen.queryAllByRole('link')).toHaveLength(count);
});

test('each link opens its own address, with the keyboard too', () => {
  renderLinks();
  fireEvent.click(screen.getByRole('link', { name: 'B' }));
  fireEvent.keyDown(screen.getByRole('link', { name: 'C' }), { key: 'Enter' });
  // Comparing the whole list proves that each press opens its address once, and in order.
  expect(jest.mocked(openUrl).mock.calls).toEqual([
    ['https://example.com/B'],
    ['https://example.com/C'],
  ]);
});

test('for a screen reader the sentence is plain words', () => {
  act(() => useA11yStore.setState({ screenReaderEnabled: true }));
  expect(renderLinks(LINKS, 'and')).toBe(`${SENTENCE}A, B and C`);
  expect(screen.queryAllByRole('link')).toHaveLength(0);
});
