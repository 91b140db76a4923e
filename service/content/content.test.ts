/*
 * Checks the content host by sending requests straight to one service object that all tests share.
 * The first tests cover byte ranges and compare the clips of all exercises with each other. Two
 * tables then list paths that must and must not be answered. The last test works the other way
 * round: it collects the media names from the API's answers for three sample accounts, and asks
 * `clipOf` and `drawPicture` directly whether they know them.
 */
import { createService } from '../index';
import { EXERCISES } from '../program/exercises';
import { clipOf } from './clips';
import { drawPicture } from './pictures';

// Before the first picture, the machine may have to list its fonts, which takes long.
jest.setTimeout(30_000);

const service = createService();
/**
 * The host and port only complete the URL, which must be absolute.
 */
const get = (path: string, headers?: Record<string, string>, method = 'GET') =>
  service.fetch(`http://localhost:4000${path}`, { method, headers });

it('answers parts of a video, as players ask for them', async () => {
  const whole = await get('/cdn/e/73_v.mp4');
  const bytes = Buffer.from(await whole.arrayBuffer());
  expect(whole.headers.get('content-type')).toBe('video/mp4');
  // An MP4 file starts with a box whose length takes four bytes, followed by its type, "ftyp".
  expect(bytes.toString('latin1', 4, 8)).toBe('ftyp');

  const size = bytes.length;
  // Both ends of a range are inclusive. With 1000 bytes, `bytes=-50` means the last 50, so 950 to
  // 999, and an end beyond the file is cut to 999.
  for (const [range, first, last] of [
    ['bytes=0-1', 0, 1],
    ['bytes=100-', 100, size - 1],
    ['bytes=-50', size - 50, size - 1],
    [`bytes=10-${size + 99}`, 10, size - 1],
  ] as const) {
    const part = await get('/cdn/e/73_v.mp4', { Range: range });
    expect(part.status).toBe(206);
    expect(part.headers.get('content-range')).toBe(`bytes ${first}-${last}/${size}`);
    // `subarray` excludes its end, so the inclusive `last` needs one more.
    expect(Buffer.from(await part.arrayBuffer())).toEqual(bytes.subarray(first, last + 1));
  }
  // The last byte is at `size - 1`, so a range that starts at `size` holds nothing and can't be
  // satisfied.
  expect((await get('/cdn/e/73_v.mp4', { Range: `bytes=${size}-` })).status).toBe(416);

  // HEAD must report the full length without sending the body.
  const head = await get('/cdn/e/73_v.mp4', undefined, 'HEAD');
  expect([head.headers.get('content-length'), await head.text()]).toEqual([String(size), '']);
});

it('shows every exercise of the program in a clip of its own, for men and women, upright and wide', async () => {
  // From a clip's content to the first path that had it. The content is kept as a string because a
  // map compares strings by value but buffers by identity; latin1 turns each byte into exactly one
  // character, so different clips stay different.
  const seen = new Map<string, string>();
  for (const { id } of EXERCISES)
    for (const ending of ['', 'f', '_v', 'f_v']) {
      const path = `/cdn/e/${id}${ending}.mp4`;
      const answer = await get(path);
      expect([path, answer.status]).toEqual([path, 200]);
      const clip = Buffer.from(await answer.arrayBuffer()).toString('latin1');
      // The path is part of both sides so that a failure names it, along with the earlier path
      // that has the same clip.
      expect([path, seen.get(clip)]).toEqual([path, undefined]);
      seen.set(clip, path);
    }
});

it.each([
  ['/cdn/e/71f_thumb.png', 'image/png'],
  ['/cdn//assets/intro/v4/ar/slide-2.png', 'image/png'],
  ['/cdn/m/9021.jpg', 'image/jpeg'],
  ['/cdn/badges/40_disabled.png', 'image/png'],
  ['/cdn/assets/muscles/male/lower%20back.png', 'image/png'],
  ['/cdn/sounds/Celebration.mp3', 'audio/mpeg'],
  ['/cdn/audiocoaching/female/egyptian/rest/a%20(1).mp3', 'audio/mpeg'],
  ['/cdn/audiocoaching/male/main_1/15.wav', 'audio/wav'],
  ['/post/11', 'text/html; charset=UTF-8'],
])('has %s', async (path, type) => {
  const answer = await get(path);
  expect([answer.status, answer.headers.get('content-type')]).toEqual([200, type]);
  // A right status and type could still come with an empty or nearly empty body.
  expect((await answer.arrayBuffer()).byteLength).toBeGreaterThan(500);
});

// Several paths differ little from ones that exist: a small letter in "celebration", or recording
// 16 where 15 is the last one tested above. In the path with `%2f`, the slashes are encoded, so
// `URL` doesn't resolve the dots and they reach the route's own decoding.
it.each([
  '/cdn/nowhere/1.jpg',
  '/cdn/m/1.jpg',
  '/cdn/badges/40_f.png',
  '/cdn/sounds/celebration.mp3',
  '/cdn/audiocoaching/female/khaligy/main_4/a%20(16).wav',
  '/cdn/audiocoaching/male/main_1/16.wav',
  '/cdn/..%2f..%2fpackage.json',
  '/post/1',
])('does not have %s', async (path) => {
  expect((await get(path)).status).toBe(404);
});

it('has whatever the sample data name', async () => {
  const named = new Set<string>();
  for (const sample of ['member', 'lite', 'oldProgram'] as const)
    for (const path of [
      '/api/user/me',
      '/api/get_profile',
      '/api/posts/home',
      '/api/program/challenges',
      '/api/program/fws',
      '/api/program/challenge/41?data=full',
      '/api/sessions/',
      '/api/challenge/active',
      '/api/challenge/leaderBoard/c-1?metric=',
      '/api/elementv2/nutSample',
      '/social/api/v1/social/post/t-1/index?limit=100',
    ]) {
      const answer = await get(path, { Authorization: `Bearer ${service.tokenOf(sample)}` });
      expect(answer.status).toBe(200);
      // Takes each quoted string that ends in one of the three extensions. The set drops names
      // that several answers share.
      for (const [, media] of (await answer.text()).matchAll(/"([^"]+\.(?:jpg|png|mp4))"/g)) named.add(media);
    }
  // Without this, answers that no longer contain media names would leave nothing to check and the
  // test would pass.
  expect(named.size).toBeGreaterThan(100);
  // Videos are looked up by `clipOf`, pictures by `drawPicture`, both without the extension. The
  // list of missing names is compared as a whole, so a failure shows all of them at once.
  const missing = [...named].filter((path) => {
    const [name, extension] = path.split('.');
    return extension === 'mp4' ? !clipOf(name) : !drawPicture(name);
  });
  expect(missing).toEqual([]);
});
