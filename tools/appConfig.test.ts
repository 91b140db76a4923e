import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import { Cache } from '../src/api/Cache';
import release from '../src/api/release.json';
import { checkExport } from './metro/checkExport';

const before = { ...process.env };
afterEach(() => {
  process.env = { ...before };
});

test('the installed app and its code tell the same version', () => {
  const { version, android, ios } = require('../app.config.js')({ config: {} });
  expect(version).toBe(Cache.appVersion());
  expect([android.versionCode, ios.buildNumber]).toEqual([release.build, String(release.build)]);
});

const OUTSIDE = join(__dirname, '../../keys/key.pem');
test.each<[Record<string, string>, string | undefined]>([
  [{}, undefined],
  [{ UPDATE_URL: 'https://updates.test' }, undefined],
  [{ UPDATE_URL: 'http://updates.test', UPDATE_CERTIFICATE: 'key.pem' }, undefined],
  [{ UPDATE_URL: 'https://updates.test', UPDATE_CERTIFICATE: 'key.pem' }, 'key.pem'],
  [{ UPDATE_URL: 'https://updates.test', UPDATE_CERTIFICATE: OUTSIDE }, '../keys/key.pem'],
])('code comes over the air only over https and signed: %o', (variables, certificate) => {
  delete process.env.UPDATE_URL;
  delete process.env.UPDATE_CERTIFICATE;
  Object.assign(process.env, variables);
  const { updates } = require('../app.config.js')({ config: {} });
  expect(updates.enabled).toBe(certificate !== undefined);
  expect(updates.codeSigningCertificate).toBe(certificate);
});

test.each([
  ['https://trivona.test/', ['/app', '/app/open/screen/Profile', '/invite/KEY']],
  // Phones only accept links of an https site, so a local service gets none.
  ['http://localhost:4000/', []],
])('phones hand over the links of %s to content and invitations, and no others', (site, expected) => {
  process.env.EXPO_PUBLIC_SITE_URL = site;
  const { android, ios } = require('../app.config.js')({ config: {} });
  const places: { host: string; path?: string; pathPrefix?: string }[] =
    android.intentFilters?.[0].data ?? [];
  const isTaken = (host: string, page: string) =>
    places.some((one) => one.host === host && (one.path === page || page.startsWith(one.pathPrefix ?? '?')));
  for (const host of ['trivona.test', 'www.trivona.test']) {
    const pages = ['/app', '/app/open/screen/Profile', '/invite/KEY', '/apple', '/faq', '/terms', '/'];
    expect(pages.filter((page) => isTaken(host, page))).toEqual(expected);
    expect(Boolean(ios.associatedDomains?.includes(`applinks:${host}`))).toBe(expected.length > 0);
  }
});

test('phones can name, in their language, why they ask for photos, the camera and the microphone', () => {
  const expo = ['expo', 'config', '--type', 'introspect', '--json'];
  const config = JSON.parse(execFileSync('npx', expo, { cwd: join(__dirname, '..'), encoding: 'utf8' }));
  const { ios, android } = config._internal.modResults;
  const reasons = Object.keys(ios.infoPlist).filter((key) => key.endsWith('UsageDescription'));
  // iPhones end an app that needs one of these without a reason, also when it is for a web page or the share sheet.
  for (const need of ['Camera', 'Microphone', 'PhotoLibrary', 'PhotoLibraryAdd']) {
    expect(reasons).toContain(`NS${need}UsageDescription`);
  }
  expect(Object.keys(config.locales.ar.ios).sort()).toEqual(reasons.sort());

  // Libraries would bring this permission along if it weren't taken out.
  expect(android.manifest.manifest['uses-permission']).toContainEqual({
    $: { 'android:name': 'android.permission.RECORD_AUDIO', 'tools:node': 'remove' },
  });
});

const SERVICE = 'https://api.trivona.test';
test.each([
  ['start --web', undefined, ''],
  ['export --platform web', SERVICE, ''],
  ['export --platform android --platform ios', SERVICE, ''],
  ['export:embed --platform ios', SERVICE, ''],
  ['export:embed --platform ios', undefined, 'EXPO_PUBLIC_SERVICE_URL'],
  ['export --platform web', undefined, 'EXPO_PUBLIC_SERVICE_URL'],
  ['export', SERVICE, 'by itself'],
  ['export -p web -p ios', SERVICE, 'by itself'],
])('a release knows its service, and browsers have one of their own: %s, %s', (words, service, refusal) => {
  const check = () => checkExport(words.split(' '), { EXPO_PUBLIC_SERVICE_URL: service });
  if (refusal) expect(check).toThrow(refusal);
  else expect(check).not.toThrow();
});

test('addresses may end in "/" or not', () => {
  Object.assign(process.env, {
    EXPO_PUBLIC_SERVICE_URL: 'https://api.trivona.test/',
    EXPO_PUBLIC_SITE_URL: 'https://trivona.test',
  });
  jest.isolateModules(() => {
    const { settings } = require('../src/api/settings');
    expect(settings).toMatchObject({
      service: 'https://api.trivona.test',
      site: 'https://trivona.test/',
      content: 'https://api.trivona.test/cdn/',
      scheduleArticle: 'https://trivona.test/schedule',
    });
  });
});
