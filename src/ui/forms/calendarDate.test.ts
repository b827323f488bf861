/** @jest-environment node */
import { execFileSync } from 'node:child_process';
import { readDateFieldText, toNoon } from './calendarDate';

/** A process keeps the time zone that it starts with, so each zone needs one of its own. */
const runIn = (timeZone: string, code: string) =>
  execFileSync(process.execPath, ['-p', code], {
    env: { ...process.env, TZ: timeZone },
    encoding: 'utf8',
  }).trim();

test.each(['Europe/Brussels', 'America/Los_Angeles', 'Asia/Tokyo'])(
  'a birthday in %s stays that day for the server',
  (timeZone) => {
    for (const day of ['1990-01-31', '2024-03-31']) {
      const typed = `(${readDateFieldText})('${day}').toISOString()`;
      const chosen = `(${toNoon})(new Date('${day}T00:00')).toISOString()`;
      expect(runIn(timeZone, typed).slice(0, 10)).toBe(day);
      expect(runIn(timeZone, chosen).slice(0, 10)).toBe(day);
    }
  },
);
