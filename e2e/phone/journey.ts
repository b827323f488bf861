/** `node e2e/phone/journey.ts android app.js`: one customer's visits to the app that was built for a phone. */
import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startBackEnd } from '../backEnd.ts';

const VISITS = [
  'signIn',
  'showCodeOffline',
  'findStore',
  'followLink',
  'shop',
  'setUpPayment',
  'pay',
];
/** Only for what hangs: a visit takes a few seconds. */
const LONGEST_VISIT = 900_000;

const [platform, bundle] = process.argv.slice(2) as [string, string];

const backEnd = await startBackEnd('none');
const phone = mkdtempSync(join(tmpdir(), 'yelto-phone-'));
try {
  for (const visit of VISITS) {
    const settings = [visit, platform, bundle, backEnd.address, join(phone, 'data.json')];
    const { status } = spawnSync(
      process.execPath,
      [...process.execArgv, 'e2e/phone/visit.ts', ...settings],
      { stdio: 'inherit', timeout: LONGEST_VISIT },
    );
    if (status !== 0) {
      console.error(`✗ ${visit}`);
      process.exitCode = 1;
      break;
    }
  }
} finally {
  rmSync(phone, { recursive: true, force: true });
  await backEnd.stop();
}
