/*
 * Checks that a page coming back reports its stored keys as changed by another tab.
 */
import { openKeyValueStore } from './keyValueStore.web';

test('a page that was kept asleep hears of what other tabs have changed meanwhile', () => {
  const hear = jest.fn();
  const store = openKeyValueStore('app');
  store.addOnValueChangedListener(hear);
  // Nobody tells a page that sleeps.
  localStorage.setItem('app/customer', 'jonas');
  // The handler ignores a `pageshow` that isn't `persisted`.
  dispatchEvent(Object.assign(new Event('pageshow'), { persisted: true }));
  expect(hear).toHaveBeenCalledWith('customer', true);
  expect(store.getString('customer')).toBe('jonas');
});
