/**
 * Writes pictures of screens into .shots/: all of them, or those whose names are given. `npm run shots -- Dialog`
 * A state of a sample is given with the whole name: `npm run shots -- prefabs/JZ_jianzhuLay:locked`
 */
import { mkdirSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { createServer } from 'vite';
import { openChromium } from './chromium';

const STAGE = { width: 750, height: 1334 };
/** Pages at once. */
const HANDS = 4;

const wanted = process.argv.slice(2);
const server = await createServer({ server: { port: 0, hmr: false }, logLevel: 'error' });
await server.listen();
const gallery = `${server.resolvedUrls?.local[0]}tools/gallery/`;
const browser = await openChromium();
mkdirSync('.shots', { recursive: true });

/** The first one waits until the pictures are drawn, and others may keep the machine busy. */
async function newPage(): Promise<Page> {
  const page = await browser.newPage({ viewport: STAGE });
  page.setDefaultTimeout(300_000);
  return page;
}

const index = await newPage();
await index.goto(gallery);
await index.waitForSelector('a');
const all = await index.locator('a').allTextContents();
const states = wanted.filter(name => name.includes(':'));
const names = [...states, ...all.filter(name => !wanted.length || wanted.some(part => name.includes(part)))];

async function shoot(name: string): Promise<void> {
  const page = await newPage();
  const errors = new Set<string>();
  page.on('pageerror', error => errors.add(error.message));
  await page.goto(`${gallery}?${name}`);
  await page.waitForFunction(() => window.shown);
  const missing = await page.evaluate(() => window.shown?.missing ?? []);
  for (const node of missing) console.log(`${name} lacks ${node}`);
  for (const error of errors) console.error(`${name}: ${error}`);
  await page.screenshot({ path: `.shots/${name.split('/').at(-1)}.png` });
  await page.close();
}

async function work(): Promise<void> {
  for (let name = names.shift(); name; name = names.shift()) {
    await shoot(name).catch(error => console.error(`${name}: ${error.message}`));
  }
}

await Promise.all(Array.from({ length: HANDS }, work));
await browser.close();
await server.close();
