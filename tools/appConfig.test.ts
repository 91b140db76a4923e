import { Cache } from '../src/api/Cache';
import release from '../src/api/release.json';

const before = { ...process.env };
afterEach(() => {
  process.env = { ...before };
});

test('the installed app and its code tell the same version', () => {
  const { version, android, ios } = require('../app.config.js')({ config: {} });
  expect(version).toBe(Cache.appVersion());
  expect([android.versionCode, ios.buildNumber]).toEqual([release.build, String(release.build)]);
});

test.each([
  [{}, false],
  [{ UPDATE_URL: 'https://updates.test' }, false],
  [{ UPDATE_URL: 'http://updates.test', UPDATE_CERTIFICATE: 'key.pem' }, false],
  [{ UPDATE_URL: 'https://updates.test', UPDATE_CERTIFICATE: 'key.pem' }, true],
])('code comes over the air only over https and signed: %o', (variables, enabled) => {
  delete process.env.UPDATE_URL;
  delete process.env.UPDATE_CERTIFICATE;
  Object.assign(process.env, variables);
  const { updates } = require('../app.config.js')({ config: {} });
  expect(updates.enabled).toBe(enabled);
  expect(updates.codeSigningCertificate).toBe(enabled ? 'key.pem' : undefined);
});

test.each([
  ['https://trivona.test/', ['/app', '/app/open/screen/Profile']],
  // Phones only accept links of an https site, so a local service gets none.
  ['http://localhost:4000/', []],
])('phones hand over the links of %s to content, and none of its other pages', (site, expected) => {
  process.env.EXPO_PUBLIC_SITE_URL = site;
  const { android, ios } = require('../app.config.js')({ config: {} });
  const places: { host: string; path?: string; pathPrefix?: string }[] =
    android.intentFilters?.[0].data ?? [];
  const isTaken = (host: string, page: string) =>
    places.some((one) => one.host === host && (one.path === page || page.startsWith(one.pathPrefix ?? '?')));
  for (const host of ['trivona.test', 'www.trivona.test']) {
    const pages = ['/app', '/app/open/screen/Profile', '/apple', '/faq', '/terms', '/'];
    expect(pages.filter((page) => isTaken(host, page))).toEqual(expected);
    expect(Boolean(ios.associatedDomains?.includes(`applinks:${host}`))).toBe(expected.length > 0);
  }
});
