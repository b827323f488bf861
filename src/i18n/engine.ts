import { createInstance } from 'i18next';
import type { LanguageType } from '@/api/schema/enums';
import { joinHyphens } from './catalogues/joinHyphens';
import { brandTranslations, type Catalogues, translations } from './catalogues/translations';
import { completePluralRules } from './pluralRules';
import type { TextKey } from './textKey';

/** Placeholder values by name; `count` also picks the plural, `context` the variant for an account state. */
export type TextValues = {
  count?: number;
  context?: 'registered' | 'unregistered';
  [placeholder: string]: string | number | null | undefined;
};

export type Translate = (key: TextKey, values?: TextValues) => string;

type MissingTexts = {
  /** Looked through when the shown language lacks a text. */
  fallbackLanguage: LanguageType;
  /** What the screen shows in place of a text that doesn't exist. */
  show: (path: string) => string;
  /** Called once for each key. */
  report: (key: string) => void;
};

let missing: MissingTexts = {
  fallbackLanguage: 'nl',
  show: (path) => path,
  report: () => undefined,
};
const reported = new Set<string>();

export const handleMissingTexts = (handling: MissingTexts) => {
  missing = handling;
};

/** Keys are whole paths, so that a key found in code is found in the catalogue by the same search. */
const engine = createInstance({
  ns: ['app', 'accessibility', 'errors', 'dkm', 'pekto', 'rilo'],
  defaultNS: 'app',
  nsSeparator: ':',
  keySeparator: false,
  resources: {},
  initAsync: false,
  fallbackLng: () => [missing.fallbackLanguage],
  load: 'currentOnly',
  joinArrays: '\n',
  interpolation: { escapeValue: false },
  parseMissingKeyHandler: (path) => missing.show(path),
  saveMissing: true,
  saveMissingPlurals: false,
  missingKeyHandler: (_languages, namespace, path) => {
    const key = `${namespace}:${path}`;
    if (reported.has(key)) return;
    reported.add(key);
    missing.report(key);
  },
});
completePluralRules();
void engine.init();

let wanted: LanguageType | undefined;
let shown: LanguageType | undefined;

/** The language on screen; nothing before the first one has arrived. */
export const getShownLanguage = () => shown;

/** Fetches the language's texts, then shows them everywhere. The last call wins. */
export const showLanguage = async (language: LanguageType, { withBrands = true } = {}) => {
  wanted = language;
  await Promise.all([
    fetchTexts(language, 'app', translations),
    withBrands && fetchTexts(language, 'dkm', brandTranslations),
  ]);
  if (wanted !== language) return;
  shown = language;
  await engine.changeLanguage(language);
};

/** For those who began without them. */
export const showBrandTexts = async () => wanted && showLanguage(wanted);

async function fetchTexts(
  language: LanguageType,
  oneOfThem: keyof Catalogues,
  all: Record<LanguageType, () => Promise<{ default: Record<string, Record<string, string>> }>>,
) {
  if (engine.hasResourceBundle(language, oneOfThem)) return;
  const { default: catalogues } = await all[language]();
  for (const [namespace, texts] of Object.entries(catalogues)) {
    engine.addResourceBundle(language, namespace, joinHyphens(texts));
  }
}

/** For the developer tools: every text gives way to its key. */
export const showTextKeys = (isOn: boolean) => engine.changeLanguage(isOn ? 'cimode' : shown);

/** For code outside components: the text in the language shown at the time of the call. */
export const translate: Translate = (key, values) => engine.t(key, values ?? {});

/** A run of words of a text; `slot` numbers the style or link that the text marks for them. */
export type TextPart = { words: string; slot?: number };

/** Splits before the values go in, so that a value may hold "<" or a mark itself. */
export const translateParts = (key: TextKey, values: TextValues = {}): TextPart[] => {
  const template = engine.t(key, { ...values, skipInterpolation: true });
  const fill = (words: string) =>
    engine.services.interpolator.interpolate(words, values, engine.language, {});
  const pieces = template.matchAll(/<(\d)>(.*?)<\/\1>|[^<]+|</gs);
  return Array.from(pieces, ([piece, slot, words]) =>
    slot === undefined ? { words: fill(piece) } : { words: fill(words ?? ''), slot: Number(slot) },
  );
};

export const onLanguageChange = (listener: () => void) => {
  engine.on('languageChanged', listener);
  return () => engine.off('languageChanged', listener);
};

/** For whoever has something to say while the app still starts. */
export const untilTextsShow = () =>
  new Promise<void>((resolve) => {
    const stop = onLanguageChange(() => {
      stop();
      resolve();
    });
  });

/** A new `t` for each language, so that memoised texts and rows follow a change. */
const bind = () => ({ t: ((key, values) => translate(key, values)) as Translate });
let bound = bind();
onLanguageChange(() => {
  bound = bind();
});
export const getBoundTranslation = () => bound;

/** Whether a key put together from data, such as a category the server sent, has a text. */
export const isTextKey = (key: string): key is TextKey => engine.exists(key, { count: 2 });
