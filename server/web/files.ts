import { readdirSync, readFileSync, statSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join } from 'node:path';
import { brotliCompressSync, constants, gzipSync } from 'node:zlib';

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

/**
 * Serves the files of a build as a good host would: compressed, and as they were at the start. Whoever makes the next build
 * in the same folder takes nothing from those who play.
 */
export function buildFiles(folder: string): (request: IncomingMessage, response: ServerResponse) => void {
  const names = (readdirSync(folder, { recursive: true }) as string[]).filter(name =>
    statSync(join(folder, name)).isFile(),
  );
  // Each build begins by emptying it. Whoever reads it just then would serve nothing for good.
  if (!names.length) throw new Error(`${folder} is empty. Is the game being built there by somebody else?`);
  const files = new Map(names.map(name => [encodeURI(`/${name}`), { name, bytes: readFileSync(join(folder, name)) }]));
  const compressed = new Map<string, Buffer>();

  const compress = (name: string, bytes: Buffer, encoding: Encoding) => {
    const key = `${encoding} ${name}`;
    const body = compressed.get(key) ?? encodings[encoding](bytes);
    compressed.set(key, body);
    return body;
  };

  return (request, response) => {
    const path = request.url?.split('?')[0] ?? '';
    const file = files.get(path) ?? files.get(`${path}index.html`);
    if (!file) {
      response.writeHead(404).end();
      return;
    }
    const { name, bytes } = file;
    response.setHeader('Content-Type', TYPES[extname(name)] ?? 'application/octet-stream');
    response.setHeader('Cache-Control', NAMES_A_BUILD.test(name) ? 'no-cache' : 'max-age=3600');
    if (!COMPRESSED.has(extname(name))) {
      response.end(bytes);
      return;
    }
    response.setHeader('Vary', 'Accept-Encoding');
    const encoding = encodingFor(request);
    if (encoding) response.setHeader('Content-Encoding', encoding);
    response.end(encoding ? compress(name, bytes, encoding) : bytes);
  };
}

/** The best first. Browsers take it from this machine and over secure lines alone, and elsewhere fail to read it. */
const encodings = {
  br: (bytes: Buffer) => brotliCompressSync(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
  gzip: (bytes: Buffer) => gzipSync(bytes),
};
type Encoding = keyof typeof encodings;

function encodingFor({ headers }: IncomingMessage): Encoding | undefined {
  // A pattern for the comma and its blanks takes a sixth of a second over a header that is full of them.
  const accepted = String(headers['accept-encoding'] ?? '')
    .split(',')
    .map(name => name.trim());
  return (Object.keys(encodings) as Encoding[]).find(encoding => accepted.includes(encoding));
}
