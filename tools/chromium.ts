/** Finds what browser runs need on this machine. */
import { spawnSync } from 'node:child_process';
import { type Browser, chromium } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome'];

function onPath(name: string): string | null {
  const found = spawnSync('which', [name], { encoding: 'utf8' });
  return found.status === 0 ? found.stdout.trim() : null;
}

/** The browser of the setting CHROMIUM, else the first one on PATH. */
export function findChromium(): string | null {
  return process.env['CHROMIUM'] || (NAMES.map(onPath).find(Boolean) ?? null);
}

export function hasChineseFont(): boolean {
  return Boolean(spawnSync('fc-list', [':lang=zh'], { encoding: 'utf8' }).stdout?.trim());
}

export function openChromium(): Promise<Browser> {
  const executablePath = findChromium();
  if (!executablePath) throw new Error('No Chromium on PATH or in the setting CHROMIUM');
  // Pages of made-up hosts show the game of this machine in a frame.
  return chromium.launch({ executablePath, args: ['--disable-features=LocalNetworkAccessChecks'] });
}
