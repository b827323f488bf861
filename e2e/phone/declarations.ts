import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

export type Platform = 'android' | 'ios';

/** The functions of a native module, and whether each answers later. */
type Functions = Record<string, boolean>;

const PACKAGES = 'node_modules';
const MODULE_NAME = /(?:\bName|@ExpoModule)\("(\w+)"\)/;
/** Some name themselves with a constant. */
const NAME_CONSTANT = /\b(?:moduleName|MODULE_NAME) = "(\w+)"/;
const LISTED = /\b(AsyncFunction|Function)\s*(?:<[^(]*>)?\(\s*"(\w+)"/g;
const MARKED = /@JS\b[^\n]*\n(?:\s*@[^\n]*\n)*[^\n{]*?\bfunc?\s+(\w+)[^{=]*/g;

/** What the native half of Expo's packages declares for a platform, read from its sources. */
export function readDeclarations(platform: Platform): Map<string, Functions> {
  const modules = new Map<string, Functions>();
  for (const source of findSources(platform)) {
    const name = (source.match(NAME_CONSTANT) ?? source.match(MODULE_NAME))?.[1];
    if (!name) continue;
    const functions = modules.get(name) ?? {};
    for (const [, kind, own] of source.matchAll(LISTED)) functions[own!] = kind === 'AsyncFunction';
    for (const [text, own] of source.matchAll(MARKED)) {
      functions[own!] = /\b(async|suspend)\b/.test(text);
    }
    modules.set(name, functions);
  }
  return modules;
}

function* findSources(platform: Platform) {
  const packages = readdirSync(PACKAGES).filter((name) => /^expo(-|$)/.test(name));
  for (const folder of packages.map((name) => join(PACKAGES, name, platform))) {
    if (!existsSync(folder)) continue;
    for (const file of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
      if (/Module\w*\.(kt|swift)$/.test(file)) yield readFileSync(join(folder, file), 'utf8');
    }
  }
}
