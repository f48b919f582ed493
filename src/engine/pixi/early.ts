/** What a page begins with before any script of the engine is there; tools/vite/preloads.ts puts it into the page. */

declare global {
  /** Pictures by their full addresses. Each is handed out once. */
  var early: Record<string, Promise<ImageBitmap>> | undefined;
}

/** Windows with at most one pixel for a design pixel. Others get pictures with more, where there are any. */
export const SMALL = '(max-resolution: 1dppx), (max-width: 375px) and (max-resolution: 2dppx)';
/** Whoever opens a canvas a second time gets the same. */
export const CARD = { alpha: false, antialias: false, stencil: true };

/** Fetches the pictures and wakes the graphics card, which takes its time. */
export const begin = (pictures: string) => `{
  early = {};
  for (const file of ${pictures}) {
    const url = new URL(file, location).href;
    early[url] = fetch(url).then(answer => answer.blob()).then(createImageBitmap);
    early[url].catch(() => {});
  }
  const canvas = document.querySelector('canvas');
  canvas.width = innerWidth * devicePixelRatio;
  canvas.height = innerHeight * devicePixelRatio;
  canvas.getContext('webgl2', ${JSON.stringify(CARD)})?.flush();
}`;

export function fetchImage(url: string): Promise<ImageBitmap> {
  const image = globalThis.early?.[url];
  delete globalThis.early?.[url];
  return image?.catch(() => decoded(url)) ?? decoded(url);
}

const decoded = async (url: string) => createImageBitmap(await (await get(url)).blob());

export async function get(url: string): Promise<Response> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`${url} answered ${response.status}`);
  return response;
}
