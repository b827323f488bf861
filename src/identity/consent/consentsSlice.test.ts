/*
 * Drives the store's consent actions and checks what reaches the services behind them. The first
 * test watches the reported rows, the three service switches and the submit event; the second
 * looks one level deeper, at what the crash reporter and the attribution platform are told. The
 * steps within a test build on each other, since the spies collect their calls from start to end.
 */
import { env } from '@/app/buildSettings';
import { useStore } from '@/app/store/useStore';
import { attribution } from '@/platform/attribution';
import { crashReporter } from '@/platform/crashReporter';
import { Analytics } from '../analytics/analytics';
import { AppsFlyer } from '../attribution/AppsFlyer';
import { Usabilla } from '../feedback/Usabilla';
import { Tracing } from '../tracing/tracing';
import { type CookiePolicy, generateConsentSubmitData } from './cookieMap';

const offering = (...categories: string[]) =>
  categories.map((category) => ({ category })) as CookiePolicy[];
/**
 * Social comes first here although the expected report starts with the necessary category: the
 * order comes from the map of choices, not from the policies.
 */
const ALL = offering('Social', 'Necessary', 'Performance', 'Functional', 'Targeting');

const choicesOf = () =>
  generateConsentSubmitData(useStore.getState().cookies).map(
    ({ category, choice }) => `${category}: ${choice}`,
  );

/**
 * Used for one expectation per service, and further down for three equal calls in a row.
 */
const thrice = (value: unknown) => [value, value, value];

/**
 * Resolves in a later timer task, by which time the promise callbacks that were already queued
 * have run.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

test('a choice is stored, switches the measuring services and is reported', async () => {
  await settle();
  const services = {
    tracing: jest.spyOn(Tracing, 'enabled'),
    feedback: jest.spyOn(Usabilla, 'enabled', 'set'),
    attribution: jest.spyOn(AppsFlyer, 'enabled', 'set'),
  };
  // Gives the first argument of each call, grouped by service, so one refusal reads as [[false],
  // [false], [false]].
  const switched = () =>
    Object.values(services).map(({ mock }) => (mock.calls as unknown[][]).map(([isOn]) => isOn));
  const track = jest.spyOn(Analytics, 'trackEvent');
  const { acceptAllCookieConsents, acceptOnlyNecessaryCookieConsents } = useStore.getState();
  expect(choicesOf()[0]).toBe('strictly: no choice - rejected');

  acceptOnlyNecessaryCookieConsents(ALL);
  // Necessary is the only category that is on, which the report words as no choice of the
  // customer's own.
  expect(choicesOf()).toEqual([
    'strictly: no choice - accepted',
    'performance: rejected',
    'functional: rejected',
    'targeting: rejected',
    'social: rejected',
  ]);
  expect(switched()).toEqual(thrice([false]));

  // Two offered categories leave two keys in the stored map, so the other three vanish from the
  // report instead of being listed as rejected.
  acceptAllCookieConsents(offering('Necessary', 'Performance'));
  expect(choicesOf()).toEqual(['strictly: accepted', 'performance: accepted']);
  expect(switched()).toEqual(thrice([false, true]));
  expect(useStore.getState().isCookieConsentsAccepted).toBe(true);

  acceptAllCookieConsents([]);
  expect(useStore.getState().cookies).toEqual({ Necessary: true });
  // With nothing offered, Performance is missing from the map and the switches aren't touched, so
  // no third value appears. The submit event is still sent, which makes three.
  expect(switched()).toEqual(thrice([false, true]));
  expect(track.mock.calls).toEqual(thrice([{ event_name: 'consent submit' }]));
});

test('nothing is measured before the first choice, and crashes never in a debug build', async () => {
  await settle();
  const startReporter = jest.spyOn(crashReporter, 'start');
  const stopAttribution = jest.spyOn(attribution, 'stop');
  const { updateCookieConsent } = useStore.getState();

  updateCookieConsent({ Performance: false });
  await settle();
  expect(startReporter).toHaveBeenLastCalledWith(expect.objectContaining({ isEnabled: false }));
  // The flag is the reverse of the consent: true stops attribution after a refusal, and false lets
  // it run once Performance is allowed.
  expect(stopAttribution).toHaveBeenLastCalledWith(true);

  jest.replaceProperty(env, 'isDebugBuild', true);
  updateCookieConsent({ Performance: true });
  await settle();
  expect(startReporter).toHaveBeenLastCalledWith(expect.objectContaining({ isEnabled: false }));
  jest.replaceProperty(env, 'isDebugBuild', false);
  // The same choice is sent again because changing the build flag applies nothing by itself.
  updateCookieConsent({ Performance: true });
  await settle();
  expect(startReporter).toHaveBeenLastCalledWith(expect.objectContaining({ isEnabled: true }));
  expect(stopAttribution).toHaveBeenLastCalledWith(false);
});
