/** What a page begins with before any script of the engine is there; tools/vite/preloads.ts puts it into the page. */

export interface Decoded extends ImageBitmap {
  file: Blob;
}

declare global {
  /** Pictures by their full addresses, each with what ends its request. Each is handed out once. */
  var early: Record<string, { image: Promise<Decoded>; line: AbortController }> | undefined;
  /** Addresses of the scripts that the login does without: those that lead into the town, and those of each feature. */
  var further: Record<string, string[]> | undefined;
}

/** Windows with at most one pixel for a design pixel. Others get pictures with more, where there are any. */
export const SMALL = '(max-resolution: 1dppx), (max-width: 375px) and (max-resolution: 2dppx)';
/** Whoever opens a canvas a second time gets the same. */
export const CARD = { alpha: false, antialias: false, stencil: true };

/** How large the page's own pixels are shown: phones that are to open pages as a computer does make them smaller. */
export const pageScale = () => Math.min(1, window.visualViewport?.scale ?? 1);

/** Names the scripts that follow, in the main script, beside which they lie. */
export const tell = (files: Record<string, string[]>) =>
  `globalThis.further=${JSON.stringify(files)};` +
  'for(const files of Object.values(further))files.forEach((file,i)=>{files[i]=new URL(file,import.meta.url).href});';

/** Milliseconds after which a first picture that was never answered frees its line. */
const LONGEST = 60_000;

/** Fetches the pictures and wakes the graphics card, which takes its time. */
export const begin = (pictures: string) => `{
  early = {};
  for (const file of ${pictures}) {
    const url = new URL(file, location).href;
    const line = new AbortController();
    const image = fetch(url, { signal: line.signal })
      .then(answer => answer.blob())
      .then(async file => Object.assign(await createImageBitmap(file), { file }));
    image.catch(() => {});
    setTimeout(() => line.abort(), ${LONGEST});
    early[url] = { image, line };
  }
  const canvas = document.querySelector('canvas');
  const sharpness = devicePixelRatio * (${pageScale})();
  canvas.width = innerWidth * sharpness;
  canvas.height = innerHeight * sharpness;
  // Browsers give a lost card back only to pages that ask for it.
  canvas.addEventListener('webglcontextlost', event => event.preventDefault());
  canvas.getContext('webgl2', ${JSON.stringify(CARD)})?.flush();
}`;

/** Milliseconds in which a second request for a file takes over what the first one has got by then. */
const TAKEN_OVER = 1000;

export function fetchImage(url: string): Promise<Decoded> {
  const first = globalThis.early?.[url];
  delete globalThis.early?.[url];
  if (!first) return decoded(url);
  // On a slow line it comes with the scripts, of which the last are there by now.
  const silence = new Promise<never>((_, fail) => setTimeout(fail, SILENCE));
  return Promise.race([first.image, silence]).catch(() => {
    // Browsers hold the second one back for as long as the first one may still be answered.
    setTimeout(() => first.line.abort(), TAKEN_OVER);
    // It has the line of the first one, and whatever came there is lost when it has to wait for its turn.
    return decoded(url, hear);
  });
}

async function decoded(url: string, fetchFile = get): Promise<Decoded> {
  const file = await fetchFile(url, answer => answer.blob());
  return Object.assign(await createImageBitmap(file), { file });
}

/** Browsers open six lines to a server. On a slow network the town would keep them all, and a login gives up. */
const LINES = 4;
/** Players' own pictures come from other servers. One that never answers must not keep the game from its files. */
const servers: Record<string, { taken: number; waiting: (() => void)[] }> = {};

/** Fetches a file when its turn has come. */
export async function get<T>(url: string, read: (answer: Response) => Promise<T>): Promise<T> {
  const [host = ''] = /^\w+:\/\/[^/]+/.exec(url) ?? [];
  servers[host] ??= { taken: 0, waiting: [] };
  const server = servers[host];
  if (server.taken === LINES) await new Promise<void>(free => server.waiting.push(free));
  else server.taken++;
  try {
    return await hear(url, read);
  } finally {
    const next = server.waiting.shift();
    if (next) next();
    else server.taken--;
  }
}

/** Milliseconds without a byte after which a line is dead. Browsers would wait on, and four such would hold up all others. */
const SILENCE = 10_000;

/** Fetches a file at once. One that falls silent has failed. */
export async function hear<T>(url: string, read: (answer: Response) => Promise<T>): Promise<T> {
  const line = new AbortController();
  let silence: ReturnType<typeof setTimeout> | undefined;
  const listen = () => {
    clearTimeout(silence);
    silence = setTimeout(() => line.abort(new Error(`${url} has fallen silent`)), SILENCE);
  };
  const pass = (bytes: Uint8Array, on: TransformStreamDefaultController<Uint8Array>) => {
    listen();
    on.enqueue(bytes);
  };
  try {
    listen();
    const answer = await fetch(url, { signal: line.signal });
    if (!answer.ok) throw new Error(`${url} answered ${answer.status}`);
    return await read(new Response(answer.body?.pipeThrough(new TransformStream({ transform: pass })), answer));
  } finally {
    clearTimeout(silence);
  }
}

const scripts: Record<string, Promise<void> | undefined> = {};

/**
 * Whoever imports a package or a feature asks for all its scripts at once, and the browser keeps them. Some browsers
 * never ask again for a script whose import has failed, so that it begins only when all are here.
 */
export async function fetchFurther(name: string): Promise<void> {
  await Promise.all((globalThis.further?.[name] ?? []).map(url => (scripts[url] ??= fetchScript(url))));
}

async function fetchScript(url: string): Promise<void> {
  try {
    const { type } = await get(url, answer => answer.blob());
    // Networks that want a login first answer with its page.
    if (type.includes('html')) throw new Error(`${url} is a page`);
  } catch (error) {
    delete scripts[url];
    throw error;
  }
}
