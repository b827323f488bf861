import { isRecord } from '../http/isRecord.ts';
import { pickLanguage } from '../world/language.ts';
import { fillBoxes } from './contentBoxes.ts';

/** What the app is told in answer to an event that asks an outside service for something. */
type Command = { name: string; content: unknown };

const isConsent = (value: unknown): value is { category: string; choice: string } =>
  isRecord(value) && typeof value.category === 'string' && typeof value.choice === 'string';

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

export function answerEvent(event: unknown): Command[] {
  if (!isRecord(event)) return [];
  switch (event.name) {
    case 'adobe target fetch': {
      const names = listOf(event.mboxes).filter((name) => typeof name === 'string');
      const language = pickLanguage(String(event.page_language));
      return [{ name: 'adobe_target_fetched_mboxes', content: fillBoxes(names, language) }];
    }
    case 'azure b2c fetch query':
      return [
        { name: 'azure_b2c_fetch_query_response', content: describeConsents(event.consents) },
      ];
    default:
      return [];
  }
}

/** The sign-in pages measure only what the app may: "strictly:1,performance:0". */
const describeConsents = (consents: unknown) =>
  listOf(consents)
    .filter(isConsent)
    .map(({ category, choice }) => `${category}:${choice.endsWith('accepted') ? 1 : 0}`)
    .join(',');
