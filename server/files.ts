import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join } from 'node:path';
import { brotliCompressSync, constants } from 'node:zlib';
import { guard } from '../src/core/guard';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.txt': 'text/plain; charset=utf-8',
  '.webp': 'image/webp',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg',
  '.wav': 'audio/wav',
};
/** Pages and scripts that keep their names name the files of their own build: an old one asks for files that are gone. */
const NAMES_A_BUILD = /^(?!assets\/).*\.(html|js)$/;
const COMPRESSED = new Set(['.html', '.js', '.css', '.json', '.txt', '.wav']);

/** Serves the files of a build as a good host would: compressed, and only those that were there at the start. */
export function buildFiles(folder: string): (request: IncomingMessage, response: ServerResponse) => void {
  const names = (readdirSync(folder, { recursive: true }) as string[]).filter(name =>
    statSync(join(folder, name)).isFile(),
  );
  const known = new Map(names.map(name => [encodeURI(`/${name}`), name]));
  const bodies = new Map<string, Buffer>();

  const bodyOf = (name: string) => {
    const body = bodies.get(name) ?? guard(() => read(join(folder, name)));
    if (body) bodies.set(name, body);
    return body;
  };

  return (request, response) => {
    const path = request.url?.split('?')[0] ?? '';
    const name = known.get(path) ?? known.get(`${path}index.html`);
    // The next build may have taken it away.
    if (!name || !(bodies.has(name) || existsSync(join(folder, name)))) {
      response.writeHead(404).end();
      return;
    }
    const body = bodyOf(name);
    // With too many connections no file can be opened for a while.
    if (!body) {
      response.writeHead(503).end();
      return;
    }
    response.setHeader('Content-Type', TYPES[extname(name)] ?? 'application/octet-stream');
    response.setHeader('Cache-Control', NAMES_A_BUILD.test(name) ? 'no-cache' : 'max-age=3600');
    if (COMPRESSED.has(extname(name))) response.setHeader('Content-Encoding', 'br');
    response.end(body);
  };
}

function read(file: string): Buffer {
  const bytes = readFileSync(file);
  if (!COMPRESSED.has(extname(file))) return bytes;
  return brotliCompressSync(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } });
}
