/** All checks in the order of their speed; the first one that fails ends the run. */
import { spawnSync } from 'node:child_process';
import { findChromium, hasChineseFont } from './chromium';

/**
 * Only what fails has something to say. Whole games are played in real time, client and server in one process: what a
 * busy machine upsets gets another try. Whoever runs a test by hand learns of its failure at once.
 */
const VITEST = 'vitest run --retry=2 --reporter=minimal --silent=passed-only --project';

const STEPS: [name: string, command: string][] = [
  ['types', 'tsc -p .'],
  ['lint', 'npm run --silent lint'],
  ['logic', `${VITEST} logic`],
  ['build', 'vite build --logLevel warn'],
  // Each draws a whole game in software: several at once only get in each other's way.
  ['browser', `${VITEST} browser --maxWorkers=1`],
];

const missing = [
  findChromium() ? '' : 'Chromium (on PATH, or named by the setting CHROMIUM)',
  hasChineseFont() ? '' : 'a Chinese font (Debian: fonts-noto-cjk)',
].filter(Boolean);

if (missing.length) {
  console.error(`This machine lacks ${missing.join(' and ')}.`);
  process.exit(1);
}
for (const [name, command] of STEPS) {
  const begun = Date.now();
  const { status } = spawnSync(command, { shell: true, stdio: 'inherit' });
  console.log(`${status === 0 ? 'ok    ' : 'FAILED'} ${name} (${((Date.now() - begun) / 1000).toFixed(1)} s)`);
  if (status !== 0) process.exit(1);
}
