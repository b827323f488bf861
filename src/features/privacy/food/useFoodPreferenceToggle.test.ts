import { onlineManager } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import { openChangesOf, sendChangesWith } from '@/app/cache/changes/wiring';
import { RefusedError } from '@/app/cache/changes/judge';
import type { SendOperation } from '@/app/cache/useRequest';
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

beforeEach(() => {
  sent = [];
  isRefusing = false;
  onlineManager.setOnline(true);
  openChangesOf(String(Math.random()));
  const send = async (_document: unknown, { id, value, consentCodes }: Sent) => {
    if (consentCodes && isRefusing) throw new RefusedError();
    const choices = consentCodes ?? [{ consentCode: id, acceptStatus: value }];
    for (const { consentCode, acceptStatus } of choices)
      sent.push(consentCode + (acceptStatus ? '+' : '-'));
    return {};
  };
  sendChangesWith(send as unknown as SendOperation);
});

type Situation = {
  consents?: Consent[];
  isKnown?: boolean;
  others?: Preference[];
  external?: string;
  /** What the customer leaves on, and whether they let everything be deleted. */
  chosen?: string[];
  isDeleting?: boolean;
};

function open({
  consents = [consent('info', false), consent('ads', true)],
  isKnown = true,
  others = [],
  external,
  chosen,
  isDeleting = false,
}: Situation) {
  const sheets = {
    askForConsents: jest.fn(async () => chosen),
    askQuestion: jest.fn(async () => isDeleting),
  };
  const reset = jest.fn();
  const { result } = renderHook(() =>
    useFoodPreferenceToggle({
      categories: [{ preferences: others } as PreferenceCategory],
      consents: { consents, isKnown, refetch: async () => ({}) } as never,
      sheets: sheets as never,
      externalCheckedConsentCode: external,
      reset,
    }),
  );
  return { toggle: result.current.toggle, sheets, reset };
}

/** What is changed is sent a moment later. */
const expectSent = (expected: string[]) => waitFor(() => expect(sent).toEqual(expected));

test.each<[string, Situation, string[]]>([
  ['is sent after what was agreed to', { chosen: ['info'] }, ['info+', 'ads-', 'vegan+']],
  ['is not sent when the customer cancels', {}, []],
  ['is not sent while nobody knows the consents', { consents: [], isKnown: false }, []],
  ['needs no question when all is agreed to', { consents: [consent('info', true)] }, ['vegan+']],
  [
    'comes with the consent that led here, whatever else is ticked',
    { external: 'info', others: [preference('milk', true)] },
    ['info+', 'vegan+'],
  ],
  ['comes alone when that consent is given', { external: 'ads' }, ['vegan+']],
  ['is not sent when no use is allowed', { chosen: [] }, []],
  [
    'is sent when the customer keeps the others after all',
    { chosen: [], others: [preference('milk', true)] },
    ['vegan+'],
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

test.each([
  ['the last one, which takes the consents along', [], 1, []],
  ['one of several', [preference('milk', true)], 0, ['vegan-']],
])('unticking %s', async (_name, others, resets, expected) => {
  const { toggle, reset } = open({ others, isDeleting: true });
  await toggle(preference('vegan', true));
  expect(reset).toHaveBeenCalledTimes(resets);
  await expectSent(expected);
});
