/*
 * Tests how requests get on when others hang or fail: a picture begun early, pictures from another
 * server, and the scripts of a feature. Each test puts its own fetch in place, which decides what
 * is answered and when.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { fetchFurther, fetchImage, get } from './early';

// With the clock still faked, the one-second timer in the second test could never fire.
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a first picture that is never answered makes way for the next request, whatever else is fetched', async () => {
  vi.useFakeTimers();
  const url = 'http://host/first.webp';
  const line = new AbortController();
  vi.stubGlobal('early', { [url]: { image: new Promise(() => {}), line } });
  vi.stubGlobal('createImageBitmap', async () => ({ width: 7 }));
  // As browsers do with two requests for one file.
  vi.stubGlobal(
    'fetch',
    (asked: string) =>
      new Promise(done => asked === url && line.signal.addEventListener('abort', () => done(new Response('')))),
  );
  // These four stay open for the whole test, since the stub answers only the picture's address,
  // and that only once line is aborted.
  for (let other = 0; other < 4; other++) void get(`http://host/${other}`, answer => answer.blob());
  const image = fetchImage(url);
  await vi.advanceTimersByTimeAsync(15_000);
  // The plain string wins the race if the image is still pending after the 15 seconds.
  expect(await Promise.race([image, 'nothing'])).toMatchObject({ width: 7 });
});

test("a server of players' own pictures that never answers holds up nothing of the game", async () => {
  vi.stubGlobal('fetch', async (asked: string) =>
    asked.startsWith('https://friends.example/') ? new Promise(() => {}) : new Response('here'),
  );
  for (let face = 0; face < 5; face++) void get(`https://friends.example/${face}`, answer => answer.blob());
  const late = new Promise(done => setTimeout(done, 1000, 'nothing'));
  expect(await Promise.race([get('http://game/town', answer => answer.text()), late])).toBe('here');
});

test('the scripts of a feature are here only when each has come, and only lost ones are asked for again', async () => {
  const lost = [
    new Response('', { status: 502 }),
    new Response('log in', { headers: { 'Content-Type': 'text/html' } }),
  ];
  const asked: string[] = [];
  vi.stubGlobal('further', { union: ['http://town/union.js', 'http://town/player.js'] });
  vi.stubGlobal('fetch', async (url: string) => {
    asked.push(url);
    // Only union.js uses up the lost answers: first the 502, then the HTML page, and from the
    // third request on a good one.
    return (url.includes('union') && lost.shift()) || new Response('here');
  });
  await expect(fetchFurther('union')).rejects.toThrow('502');
  await expect(fetchFurther('union')).rejects.toThrow('page');
  await fetchFurther('union');
  await fetchFurther('union');
  // The first call asks for both scripts, the second and third only for union.js, and the fourth
  // for nothing.
  expect(asked.map(url => url.slice(12))).toEqual(['union.js', 'player.js', 'union.js', 'union.js']);
});
