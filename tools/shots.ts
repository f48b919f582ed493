/**
 * Writes pictures of screens into .shots/: all of them, or those whose names are given. `npm run shots -- Dialog`
 * A state of a sample is given with the whole name: `npm run shots -- prefabs/JZ_jianzhuLay:locked`
 */
import { mkdirSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { build, preview } from 'vite';
import { openChromium } from './chromium';

const STAGE = { width: 750, height: 1334 };
/** Pages at once. */
const HANDS = 3;
const PAGE = 'tools/gallery/index.html';

// Built, since a browser takes far longer to fetch a thousand modules than the build to bundle them.
const outDir = '.cache/gallery';
await build({
  mode: 'gallery',
  logLevel: 'error',
  build: {
    outDir,
    emptyOutDir: true,
    minify: false,
    rolldownOptions: { input: PAGE, output: { codeSplitting: true } },
  },
});
const server = await preview({ build: { outDir }, preview: { port: 0 }, logLevel: 'error' });
const gallery = `${server.resolvedUrls?.local[0]}${PAGE}`;
const browser = await openChromium();
mkdirSync('.shots', { recursive: true });

/** However busy the machine is. */
async function newPage(): Promise<Page> {
  const page = await browser.newPage({ viewport: STAGE });
  page.setDefaultTimeout(300_000);
  return page;
}

const wanted = process.argv.slice(2);
const index = await newPage();
await index.goto(gallery);
await index.waitForSelector('a');
const all = await index.locator('a').allTextContents();
await index.close();
const states = wanted.filter(name => name.includes(':'));
const names = [...states, ...all.filter(name => !wanted.length || wanted.some(part => name.includes(part)))];

/** Each hand has a page of its own, which shows one screen after the other. */
async function work(): Promise<void> {
  let page: Page | null = null;
  for (let name = names.shift(); name; name = names.shift()) {
    page ??= await openGallery(name);
    await shoot(page, name).catch(error => {
      console.error(`${name}: ${error.message}`);
      page = null;
    });
  }
}

const shown = new Map<Page, string>();

async function openGallery(name: string): Promise<Page> {
  const page = await newPage();
  page.on('pageerror', error => console.error(`${shown.get(page) ?? name}: ${error.message}`));
  await page.goto(`${gallery}?${name}`);
  return page;
}

async function shoot(page: Page, name: string): Promise<void> {
  shown.set(page, name);
  for (const node of await page.evaluate(name => window.show(name), name)) console.log(`${name} lacks ${node}`);
  await page.screenshot({ path: `.shots/${name.split('/').at(-1)}.png` });
}

await Promise.all(Array.from({ length: Math.min(HANDS, names.length) }, work));
await browser.close();
await server.close();
