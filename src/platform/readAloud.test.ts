import { AccessibilityInfo } from 'react-native';
import { readArrivalsAloud } from './readAloud';

test('news that comes together with its words is heard, and so is what the app says', async () => {
  document.body.innerHTML = '<main></main>';
  const main = document.querySelector('main')!;
  const open = jest.spyOn(Element.prototype, 'attachShadow');
  readArrivalsAloud();
  const heard = () => (open.mock.results[0]!.value as ShadowRoot).textContent;

  main.innerHTML = '<div><p aria-live="polite"><b>25</b><i>products</i></p><p>Apples</p></div>';
  await Promise.resolve();
  expect(heard()).toBe('25 products');

  main.innerHTML = '<div aria-hidden="true"><p aria-live="polite">Behind a sheet</p></div>';
  await Promise.resolve();
  expect(heard()).toBe('25 products');

  AccessibilityInfo.announceForAccessibility('Ten minutes left');
  expect(heard()).toBe('Ten minutes left');
});
