import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import sharp from 'sharp';
import type { Plugin } from 'vite';
import { type Channel, channels, type Host } from '../../pages/channels.ts';
import { PAGE_SETTINGS, pageSettings } from '../../server/web/pageSettings.ts';
import { baseIn, hostIn } from '../../src/core/address.ts';
import { answer } from './answer.ts';
import { AHEAD } from './preloads.ts';

const PICTURE = 'webres/img_jiazai2.png';
/** Twice the size on a phone. */
const PICTURE_WIDTH = 840;

const picture = () =>
  sharp('assets/art/logo.svg', { density: 144 }).resize(PICTURE_WIDTH).png({ palette: true }).toBuffer();

/** Makes a page for each channel out of index.html, and the picture that all of them open with. */
export function pages(): Plugin {
  let env: Record<string, string> = {};
  return {
    name: 'pages',
    configResolved(config) {
      env = config.env;
    },
    generateBundle: {
      order: 'post',
      async handler(_, bundle) {
        const index = bundle['index.html'];
        if (index?.type !== 'asset') return;
        // Many proxies have browsers keep scripts for hours, and the first ones bear the same names in each build.
        const first = Object.values(bundle).flatMap(file => (file.type === 'chunk' && file.isEntry ? file.code : []));
        const build = `?${createHash('sha1').update(first.join()).digest('hex').slice(0, 8)}`;
        index.source = String(index.source).replace('/main.js"', `/main.js${build}"`);
        this.emitFile({ type: 'asset', fileName: PICTURE, source: await picture() });
        for (const [name, channel] of Object.entries(channels)) {
          this.emitFile({
            type: 'asset',
            fileName: `${name}.html`,
            source: pageOf(index.source, channel, env, build),
          });
        }
      },
    },
    configureServer(server) {
      answer(server, async (path, response) => {
        const name = path.replace('.html', '');
        const channel = Object.hasOwn(channels, name) && channels[name];
        if (path === PICTURE) response.setHeader('Content-Type', 'image/png').end(await picture());
        else if (path === PAGE_SETTINGS) {
          response.setHeader('Content-Type', 'text/javascript').end(pageSettings('src/boot/page/main.ts'));
        } else if (channel) {
          const page = pageOf(await readFile('index.html', 'utf8'), channel, env);
          response.setHeader('Content-Type', 'text/html').end(await server.transformIndexHtml(`/${path}`, page));
        } else return false;
        return true;
      });
    },
  };
}

const PARAMS = /<script id="page".*?<\/script>/s;
const MAIN_SCRIPT = /(<script type="module"[^>]*\/)main\.(?=[jt]s["?])/;

const FETCHED = new RegExp(`<link ${AHEAD}[^>]*>|<script ${AHEAD}.*?</script>`, 'gs');

/** Nothing in a template is fetched until it is taken out. */
const heldBack = (page: string) =>
  page
    .replace(FETCHED, '')
    .replace('</body>', () => `<template id="ahead">${page.match(FETCHED)?.join('') ?? ''}</template></body>`);

function pageOf(index: string, channel: Channel, env: Record<string, string>, build = ''): string {
  const { pf, host, isGmRecharge = false, isLog, bridge, settingsHost, isFramed } = channel;
  const addressOf = (role: Host) => env[`VITE_HOST_${role.toUpperCase()}`] ?? '';
  const server = hostIn(addressOf(host));
  // A page that names no server asks its own host. Lines are secure, unless the setting says "http://".
  const backend = server ? { server, isSSL: !addressOf(host).startsWith('http:') } : {};
  const params = { pf, ...backend, isGmRecharge, isLog, openid: settingsHost && '' };
  const settings = settingsHost ? ` data-settings="${hostIn(addressOf(settingsHost))}"` : '';
  const parent = isFramed ? ` data-parent="${baseIn(env['VITE_FRAME_ORIGIN'] ?? '')}"` : '';
  const script = `<script id="page" type="application/json"${settings}${parent}>${JSON.stringify(params)}</script>`;
  // The first of two modules runs first, and the game looks for its host when it starts.
  const before = bridge ? `<script type="module" src="sdk/${bridge}.js${build}"></script>\n    ` : '';
  // The settings may name the main script of another host, with files of its own.
  return (settingsHost ? heldBack(index) : index)
    .replace(PARAMS, () => script)
    .replace(MAIN_SCRIPT, (_, start: string) => `${before}${start}${settingsHost ? 'channel' : 'main'}.`);
}
