import { useStore } from '@/app/store/useStore';
import { Analytics } from '../analytics/analytics';
import { followPerformanceConsent } from './consentEffects';
import { type CookiePolicy, generateConsentSubmitData } from './cookieMap';

const offering = (...categories: string[]) =>
  categories.map((category) => ({ category })) as CookiePolicy[];
const ALL = offering('Social', 'Necessary', 'Performance', 'Functional', 'Targeting');

const choicesOf = () =>
  generateConsentSubmitData(useStore.getState().cookies).map(
    ({ category, choice }) => `${category}: ${choice}`,
  );

test('a choice is stored, switches the measuring services and is reported', () => {
  const switched = jest.fn();
  followPerformanceConsent(switched);
  const track = jest.spyOn(Analytics, 'trackEvent');
  const { acceptAllCookieConsents, acceptOnlyNecessaryCookieConsents } = useStore.getState();
  expect(choicesOf()[0]).toBe('strictly: no choice - rejected');

  acceptOnlyNecessaryCookieConsents(ALL);
  expect(choicesOf()).toEqual([
    'strictly: no choice - accepted',
    'performance: rejected',
    'functional: rejected',
    'targeting: rejected',
    'social: rejected',
  ]);
  expect(switched).toHaveBeenLastCalledWith(false);

  acceptAllCookieConsents(offering('Necessary', 'Performance'));
  expect(choicesOf()).toEqual(['strictly: accepted', 'performance: accepted']);
  expect(switched).toHaveBeenLastCalledWith(true);
  expect(useStore.getState().isCookieConsentsAccepted).toBe(true);

  const calls = switched.mock.calls.length;
  acceptAllCookieConsents([]);
  expect(useStore.getState().cookies).toEqual({ Necessary: true });
  expect(switched).toHaveBeenCalledTimes(calls);
  expect(track.mock.calls).toEqual(Array(3).fill([{ event_name: 'consent submit' }]));
});
