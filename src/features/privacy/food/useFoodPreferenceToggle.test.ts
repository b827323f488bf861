import { onlineManager } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import { PreferenceSets } from '@/api/schema/enums';
import { openChangeStore } from '@/app/cache/changes/changeStore';
import { getCustomer } from '@/app/cache/changes/customer';
import { openChangesOf, sendChangesWith } from '@/app/cache/changes/wiring';
import { RefusedError } from '@/app/cache/changes/judge';
import type { SendOperation } from '@/app/cache/useRequest';
import { noop } from '@/app/helpers/functions';
import { setPreference } from '../data/preferenceChanges';
import type { Consent, Preference, PreferenceCategory } from './foodRules';
import { useFoodPreferenceToggle } from './useFoodPreferenceToggle';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));

const preference = (id: string, checked = false) => ({ id, title: id, checked }) as Preference;
const consent = (consentCode: string, acceptStatus: boolean) =>
  ({ consentCode, acceptStatus, serviceCode: null }) as Consent;

type Sent = {
  id: string;
  value: boolean;
  consentCodes?: { consentCode: string; acceptStatus: boolean }[];
};

/** What the server gets, in order: consents as "info+" or "info-", preferences as "vegan+". */
let sent: string[];
let isRefusing: boolean;
let hasConsent: boolean;

beforeEach(() => {
  sent = [];
  isRefusing = false;
  hasConsent = true;
  onlineManager.setOnline(true);
  openChangesOf(String(Math.random()));
  const send = async (_document: unknown, { id, value, consentCodes }: Sent) => {
    if (consentCodes && isRefusing) throw new RefusedError();
    // Asked before a preference is sent.
    if (!consentCodes && !id)
      return { consentsOfPreferences: { consents: [consent('info', hasConsent)] } };
    const choices = consentCodes ?? [{ consentCode: id, acceptStatus: value }];
    for (const { consentCode, acceptStatus } of choices)
      sent.push(consentCode + (acceptStatus ? '+' : '-'));
    return {};
  };
  sendChangesWith(send as unknown as SendOperation);
});

type Situation = {
  consents?: Consent[];
  /** What is shown of them. Without it the server has to be asked. */
  known?: Consent[];
  others?: Preference[];
  /** What another phone has ticked since the page was opened, or while a question stands. */
  elsewhere?: Preference[];
  duringQuestion?: Preference[];
  external?: string;
  /** What the customer leaves on, and whether they let everything be deleted. */
  chosen?: string[];
  isDeleting?: boolean;
  /** During the question. */
  isSigningOut?: boolean;
};

const categoriesOf = (preferences: Preference[]) => [{ preferences } as PreferenceCategory];

function open({
  consents = [consent('info', false), consent('ads', true)],
  known = [],
  others = [],
  elsewhere = others,
  duringQuestion = elsewhere,
  external,
  chosen,
  isDeleting = false,
  isSigningOut = false,
}: Situation) {
  const server = { consents, preferences: elsewhere };
  const sheets = {
    askForConsents: jest.fn(async () => chosen),
    askQuestion: jest.fn(async () => {
      server.preferences = duringQuestion;
      if (isSigningOut) openChangesOf(null);
      return isDeleting;
    }),
  };
  const reset = jest.fn();
  const { result, rerender } = renderHook(
    ({ shown }) =>
      useFoodPreferenceToggle({
        set: {
          preferences: categoriesOf(others),
          refetch: async () =>
            ({ data: { preferences: categoriesOf(server.preferences) } }) as never,
        },
        consents: { askServer: async () => server.consents, consents: shown, refetch: jest.fn() },
        sheets: sheets as never,
        externalCheckedConsentCode: external,
        reset,
      }),
    { initialProps: { shown: known } },
  );
  const show = (shown: Consent[]) => rerender({ shown });
  return { toggle: result.current.toggle, sheets, reset, server, show };
}

/** What is changed is sent a moment later. */
const expectSent = (expected: string[]) => waitFor(() => expect(sent).toEqual(expected));

test.each<[string, Situation, string[]]>([
  ['is sent after what was agreed to', { chosen: ['info'] }, ['info+', 'ads-', 'vegan+']],
  ['is not sent when the customer cancels', {}, []],
  ['needs no question when all is agreed to', { consents: [consent('info', true)] }, ['vegan+']],
  ['waits for nobody when that is known', { known: [consent('info', true)] }, ['vegan+']],
  [
    'comes with the consent that led here, whatever else is ticked',
    { external: 'info', others: [preference('milk', true)] },
    ['info+', 'vegan+'],
  ],
  ['comes alone when that consent is given', { external: 'ads' }, ['vegan+']],
  ['is not sent when no use is allowed', { chosen: [] }, []],
  [
    'is not sent either when another phone has removed the others',
    { chosen: [], others: [preference('milk', true)], elsewhere: [] },
    [],
  ],
  [
    'is sent when the customer keeps the others after all',
    { chosen: [], others: [preference('milk', true)] },
    ['vegan+'],
  ],
  [
    'is not sent when signing out has closed that question',
    { chosen: [], others: [preference('milk', true)], isSigningOut: true },
    [],
  ],
])('a preference %s', async (_name, situation, expected) => {
  const { toggle } = open(situation);
  expect(await toggle(preference('vegan'))).toBe(expected.length > 0);
  await expectSent(expected);
});

test('after a refused consent nothing is kept, and the next preference asks again', async () => {
  const { toggle, sheets } = open({ chosen: ['info'] });
  isRefusing = true;
  expect(await toggle(preference('vegan'))).toBe(false);
  isRefusing = false;
  expect(await toggle(preference('milk'))).toBe(true);
  await expectSent(['info+', 'ads-', 'milk+']);
  expect(sheets.askForConsents).toHaveBeenCalledTimes(2);

  await toggle(preference('eggs'));
  expect(sheets.askForConsents).toHaveBeenCalledTimes(2);
});

test('a preference is kept on the device before its consent is answered', async () => {
  sendChangesWith(() => new Promise(noop));
  void open({ chosen: ['info'] }).toggle(preference('vegan'));
  const { getAllKeys } = openChangeStore(getCustomer(), noop);
  await waitFor(() => expect(getAllKeys()).toHaveLength(1));
});

test('of two at once the second waits for the question, and is kept too', async () => {
  const { toggle, sheets } = open({ chosen: ['info'] });
  await Promise.all(['vegan', 'milk'].map((id) => toggle(preference(id))));
  expect(sheets.askForConsents).toHaveBeenCalledTimes(1);
  await expectSent(['info+', 'ads-', 'vegan+', 'milk+']);

  const later = open({ known: [consent('info', false), consent('ads', false)] });
  later.sheets.askForConsents.mockImplementation(async () => {
    later.show([consent('info', true), consent('ads', false)]);
    return ['info'];
  });
  await Promise.all(['eggs', 'nuts'].map((id) => later.toggle(preference(id))));
  expect(later.sheets.askForConsents).toHaveBeenCalledTimes(1);
});

test('a preference that waited isn’t sent once another phone has taken back every consent', async () => {
  hasConsent = false;
  const preferenceSetCode = PreferenceSets.Lifestyle;
  const { answer } = setPreference({ preferenceSetCode, id: 'vegan', value: true });
  await expect(answer).rejects.toBeInstanceOf(RefusedError);
  expect(sent).toEqual([]);
});

test('once another phone has taken back all consents, the next preference asks again', async () => {
  const { toggle, sheets, server } = open({ chosen: ['info'] });
  await toggle(preference('vegan'));
  server.consents = [consent('info', false), consent('ads', false)];
  await toggle(preference('milk'));
  expect(sheets.askForConsents).toHaveBeenCalledTimes(2);
  await expectSent(['info+', 'ads-', 'vegan+', 'info+', 'milk+']);
});

const MILK = [preference('milk', true)];

test.each<[string, Situation, number, string[]]>([
  ['the last one, which takes the consents along', {}, 1, []],
  ['one of several', { others: MILK }, 0, ['vegan-']],
  ['one beside which another phone has ticked more', { elsewhere: MILK }, 0, ['vegan-']],
  ['one beside which more is ticked during the question', { duringQuestion: MILK }, 0, ['vegan-']],
])('unticking %s', async (_name, situation, resets, expected) => {
  const { toggle, reset } = open({ ...situation, isDeleting: true });
  await toggle(preference('vegan', true));
  expect(reset).toHaveBeenCalledTimes(resets);
  await expectSent(expected);
});
