/**
 * Writes pictures of screens into .shots/:
 *
 *     npm run shots                                  every state of all of them
 *     npm run shots -- Dialog                        of those whose names contain it
 *     npm run shots -- prefabs/JZ_jianzhuLay:locked  one state
 *     npm run shots -- 360x640 1440x900 Dialog       in windows of these sizes, each in a folder of its own
 *     npm run shots -- long                          of those where long names and sums leave their room, framed
 */
import { mkdirSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { build, preview } from 'vite';
import { openChromium } from './chromium';

interface Shot {
  name: string;
  /** Of the window; without it, the size for which the screens are drawn. */
  size?: string;
}

const STAGE = '750x1334';
const SIZE = /^\d+x\d+$/;
const LONG = 'long';
/** Phones are narrower than this, and show two points for each pixel of a page. */
const PHONE = 500;
/** Pages at once. */
const HANDS = 3;
const PAGE = 'tools/gallery/index.html';
const FOLDER = '.shots';

const wanted = process.argv.slice(2).filter(argument => !SIZE.test(argument) && argument !== LONG);
const isLong = process.argv.includes(LONG);
const sizes = process.argv.slice(2).filter(argument => SIZE.test(argument));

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

/** However busy the machine is. */
async function newPage(size = STAGE): Promise<Page> {
  const [width = 0, height = 0] = size.split('x').map(Number);
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: width < PHONE ? 2 : 1 });
  page.setDefaultTimeout(300_000);
  return page;
}

const index = await newPage();
await index.goto(gallery);
await index.waitForSelector('a');
const all = await index.locator('a').allTextContents();
await index.close();
const names = all.filter(name => !wanted.length || wanted.some(part => name.includes(part)));
const unknown = wanted.filter(part => !names.some(name => name.includes(part)));
const shots = (sizes.length ? sizes : [undefined]).flatMap(size => names.map((name): Shot => ({ name, size })));
let written = 0;

/** Each hand has a page of its own, which shows one screen after the other. */
async function work(): Promise<void> {
  let page: Page | null = null;
  let size: string | undefined;
  for (let shot = shots.shift(); shot; shot = shots.shift()) {
    if (page && size !== shot.size) {
      await page.close();
      page = null;
    }
    size = shot.size;
    page ??= await openGallery(shot);
    await shoot(page, shot).catch(error => {
      console.error(`${shot.name}: ${error.message}`);
      process.exitCode = 1;
      page = null;
    });
  }
}

const shown = new Map<Page, string>();

async function openGallery({ name, size }: Shot): Promise<Page> {
  const page = await newPage(size);
  page.on('pageerror', error => console.error(`${shown.get(page) ?? name}: ${error.message}`));
  await page.goto(`${gallery}?${name}`);
  return page;
}

async function shoot(page: Page, { name, size }: Shot): Promise<void> {
  shown.set(page, name);
  for (const node of await page.evaluate(name => window.show(name), name)) console.log(`${name} lacks ${node}`);
  if (isLong) {
    const crowded = await page.evaluate(() => window.crowd());
    for (const { where, text, what } of crowded) console.log(`${name}: ${where} "${text}" ${what}`);
    if (!crowded.length) return;
  }
  const folder = size ? `${FOLDER}/${size}` : FOLDER;
  const path = `${folder}/${name.split('/').at(-1)}.png`;
  mkdirSync(folder, { recursive: true });
  await page.screenshot({ path });
  written += 1;
  if (wanted.length) console.log(path);
}

await Promise.all(Array.from({ length: Math.min(HANDS, shots.length) }, work));
await browser.close();
await server.close();
console.log(`${written} pictures in ${FOLDER}/`);
if (unknown.length) {
  console.error(`No screen is called ${unknown.join(' or ')}`);
  process.exitCode = 1;
}
