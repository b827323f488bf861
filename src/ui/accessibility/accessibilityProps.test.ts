/*
 * Checks how React Native's accessibility props turn into attributes for the browser. The table
 * compares the whole result for one set of props at a time. The later tests follow what a result
 * points to: a description element in the document, found by its id, and a key handler that stands
 * in for a swipe action.
 */
import type { AccessibilityProps } from 'react-native';
import { accessibilityProps } from './accessibilityProps';

/**
 * The wider type lets the tests read keys by name that React Native's own props don't declare.
 */
const toAria = (props: AccessibilityProps) => accessibilityProps(props) as Record<string, unknown>;

test.each<[string, AccessibilityProps, Record<string, unknown>]>([
  [
    'an icon button is a button with a name',
    { accessibilityRole: 'imagebutton', accessibilityLabel: 'Close' },
    { role: 'button', 'aria-label': 'Close' },
  ],
  [
    'a switch that is on, told as selected',
    { accessibilityRole: 'switch', accessibilityState: { selected: true } },
    { role: 'switch', 'aria-checked': true },
  ],
  [
    'a radio button without a state is not chosen',
    { accessibilityRole: 'radio' },
    { role: 'radio', 'aria-checked': false },
  ],
  [
    'a tab is selected, never checked',
    { accessibilityRole: 'tab', accessibilityState: { selected: true, disabled: false } },
    { role: 'tab', 'aria-selected': true },
  ],
  [
    'a button that stays down',
    {
      accessibilityRole: 'button',
      accessibilityState: { checked: false, expanded: true, disabled: true },
    },
    { role: 'button', 'aria-pressed': false, 'aria-expanded': true, 'aria-disabled': true },
  ],
  [
    'progress is a range with words of its own',
    {
      accessibilityRole: 'progressbar',
      accessibilityValue: { min: 0, max: 3, now: 2, text: '2 of 3' },
    },
    {
      role: 'progressbar',
      'aria-valuemin': 0,
      'aria-valuemax': 3,
      'aria-valuenow': 2,
      'aria-valuetext': '2 of 3',
    },
  ],
  [
    'a labelled view without a role becomes a group',
    { accessibilityLabel: 'Offer' },
    { role: 'group', 'aria-label': 'Offer' },
  ],
  ['an empty label is none', { accessibilityLabel: '', accessibilityRole: 'text' }, {}],
  [
    'what has to be heard at once, also when it has only just come',
    { accessibilityLiveRegion: 'assertive' },
    { role: 'alert', 'aria-live': 'assertive' },
  ],
  ['a hidden part', { importantForAccessibility: 'no-hide-descendants' }, { 'aria-hidden': true }],
  [
    "the caller's own aria attribute wins",
    { accessibilityRole: 'header', 'aria-hidden': false, role: 'banner' },
    { role: 'banner', 'aria-hidden': false },
  ],
])('%s', (_, props, expected) => {
  // `toEqual` takes a key with the value undefined for a missing one, but any other extra
  // attribute fails. So the tab's `disabled: false` must not come out as `aria-disabled`.
  expect(toAria(props)).toEqual(expected);
});

test('value and hint become one description in the page, shared by all who have the same', () => {
  const props: AccessibilityProps = {
    accessibilityRole: 'header',
    accessibilityValue: { text: '3 products' },
    accessibilityHint: 'Opens the list',
  };
  // The attribute holds only an id; the words are in an element of the document. Value comes
  // before hint, joined by a comma, and equal words give the same id again.
  const id = toAria(props)['aria-describedby'] as string;
  expect(document.getElementById(id)?.textContent).toBe('3 products, Opens the list');
  expect(toAria(props)['aria-describedby']).toBe(id);
});

test.each([
  ['Delete', 1],
  ['Backspace', 1],
  ['Enter', 0],
])('%s removes what others swipe away: %d', (key, times) => {
  const onAccessibilityAction = jest.fn();
  // Of the two actions only `remove` is described, with its key added to the label. `activate`
  // leaves no words behind.
  const row = {
    accessibilityRole: 'checkbox' as const,
    accessibilityActions: [{ name: 'activate' }, { name: 'remove', label: 'Remove the item' }],
    onAccessibilityAction,
  };
  const { onKeyDown, ...aria } = toAria(row);
  // The event is a bare object, so the handler can count on nothing but `key` and
  // `preventDefault`.
  (onKeyDown as (event: object) => void)({ key, preventDefault: () => undefined });
  expect(onAccessibilityAction).toHaveBeenCalledTimes(times);
  const id = aria['aria-describedby'] as string;
  expect(document.getElementById(id)?.textContent).toBe('Remove the item (Delete)');
});
