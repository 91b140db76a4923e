/*
 * Runs the real Expo tools and the app's config under different sign-in ids, and checks what would
 * reach the native projects. Each case writes its ids into `process.env`; the child processes
 * inherit them through `run`, while `leftOut` loads the config inside the test process. The
 * environment is put back after each test, so a case sees only its own ids besides those set from
 * the start.
 */
import { execFileSync } from 'node:child_process';
import { join } from 'node:path';

const PROJECT = join(__dirname, '..');
const GOOGLE = '@react-native-google-signin/google-signin';
const FACEBOOK = 'react-native-fbsdk-next';

/**
 * A copy, since the tests write into `process.env` itself. The restore copies it once more, so
 * that `before` is never written to.
 */
const before = { ...process.env };
afterEach(() => {
  process.env = { ...before };
});

const run = (command: string, ...args: string[]): string =>
  execFileSync(command, args, { cwd: PROJECT, env: process.env, encoding: 'utf8' });

/** What `expo prebuild` would write into the native projects. */
function readNativeConfig() {
  const text = run('npx', 'expo', 'config', '--type', 'introspect', '--json');
  return JSON.parse(text)._internal.modResults;
}

/** The sign-in kits whose native code is built in. */
function builtIn(platform: string): string[] {
  // With `--eval` there is no script path, so the name 'expo-modules-autolinking' fills that place
  // among the arguments and the command comes after it.
  const autolinking = ['--eval', "require('expo/bin/autolinking')", 'expo-modules-autolinking'];
  const text = run('node', ...autolinking, 'react-native-config', '--json', '--platform', platform);
  // The result keeps the order Google, Facebook, and the expected lists must follow it.
  return [GOOGLE, FACEBOOK].filter((kit) => kit in JSON.parse(text).dependencies);
}

/** The packages whose Expo part stays out of iPhones' apps. */
async function leftOut(): Promise<string[]> {
  const podfile = run('tar', '-xzOf', 'node_modules/expo/template.tgz', 'package/ios/Podfile');
  // `require` would otherwise return the config as loaded under the ids of an earlier case.
  jest.resetModules();
  const { mods } = require('../app.config.js')({ config: {} });
  const { modResults } = await mods.ios.podfile({ modResults: { contents: podfile }, modRequest: {} });
  // The list in the Podfile has to be valid JSON. If the line is absent, the match is null and the
  // test fails here.
  return JSON.parse(/use_expo_modules!\(exclude: (.*)\)$/m.exec(modResults.contents)![1]);
}

const OWN = ['trivonaapp', 'app.trivona'];
const WEB = { EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID: '1-web.apps.googleusercontent.com' };
const GOOGLE_IDS = { ...WEB, EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID: '1-ios.apps.googleusercontent.com' };
/**
 * The iPhone client id with its parts between the dots in reverse order.
 */
const GOOGLE_SCHEME = 'com.googleusercontent.apps.1-ios';
const FACEBOOK_IDS = { EXPO_PUBLIC_FACEBOOK_APP_ID: '123', FACEBOOK_CLIENT_TOKEN: 'T' };

interface Expected {
  /** The kits whose native code is built in. */
  android: string[];
  ios: string[];
  /** Besides the app's own. */
  schemes: string[];
  /**
   * Not simply the reverse of `ios`: Facebook's package is listed in each case, even when its kit
   * is built in, and Google's only when its iPhone kit isn't.
   */
  out: string[];
}

test.each<[string, Record<string, string>, Expected]>([
  ['no company', {}, { android: [], ios: [], schemes: [], out: [FACEBOOK, GOOGLE] }],
  ['Google, but not on iPhones', WEB, { android: [GOOGLE], ios: [], schemes: [], out: [FACEBOOK, GOOGLE] }],
  ['Google', GOOGLE_IDS, { android: [GOOGLE], ios: [GOOGLE], schemes: [GOOGLE_SCHEME], out: [FACEBOOK] }],
  [
    'Facebook',
    FACEBOOK_IDS,
    { android: [FACEBOOK], ios: [FACEBOOK], schemes: ['fb123'], out: [FACEBOOK, GOOGLE] },
  ],
  [
    'all companies',
    { ...GOOGLE_IDS, ...FACEBOOK_IDS, EXPO_PUBLIC_TWITTER_CLIENT_ID: 'X' },
    {
      android: [GOOGLE, FACEBOOK],
      ios: [GOOGLE, FACEBOOK],
      schemes: ['fb123', GOOGLE_SCHEME],
      out: [FACEBOOK],
    },
  ],
])('a build that is known to %s', async (_name, ids, { android, ios, schemes, out }) => {
  Object.assign(process.env, ids);
  const config = readNativeConfig();
  const { infoPlist, entitlements } = config.ios;
  const types: { CFBundleURLSchemes: string[] }[] = infoPlist.CFBundleURLTypes;
  // Both sides are sorted, so the order of the schemes doesn't matter, but an extra or missing one
  // fails.
  expect(types.flatMap((type) => type.CFBundleURLSchemes).sort()).toEqual([...OWN, ...schemes].sort());
  expect(entitlements['com.apple.developer.applesignin']).toEqual(['Default']);
  expect([builtIn('android'), builtIn('ios'), await leftOut()]).toEqual([android, ios, out]);

  // Facebook hears nothing before somebody signs in with it, and the answer can't come from its app.
  expect(infoPlist.LSApplicationQueriesSchemes ?? []).not.toContain('fbauth2');
  const { application, ...manifest } = config.android.manifest.manifest;
  const entries: { $: Record<string, string> }[] = application[0]['meta-data'];
  const isOn = (name: string) =>
    entries.find(({ $ }) => $['android:name'] === `com.facebook.sdk.${name}`)?.$['android:value'];
  const expected = ios.includes(FACEBOOK) ? 'false' : undefined;
  for (const name of ['AutoInitEnabled', 'AutoLogAppEventsEnabled', 'AdvertiserIDCollectionEnabled']) {
    expect([name, isOn(name)]).toEqual([name, expected]);
    // The Android manifest holds the text 'false' and the iPhone's list a real boolean. `expected
    // && false` turns the text into false and leaves undefined as it is, for builds without
    // Facebook.
    expect([name, infoPlist[`Facebook${name}`]]).toEqual([name, expected && false]);
  }
  // The `remove` marker makes Android's manifest merger drop the permission even when a library
  // asks for it.
  expect(manifest['uses-permission']).toContainEqual({
    $: { 'android:name': 'android.permission.ACCESS_ADSERVICES_ATTRIBUTION', 'tools:node': 'remove' },
  });
});

test("a build with Facebook's id alone is refused: its button would end the app", () => {
  Object.assign(process.env, { EXPO_PUBLIC_FACEBOOK_APP_ID: '123' });
  // Loading and calling both happen inside the function, so an error from either is caught. The
  // message has to name the variable that is absent.
  expect(() => require('../app.config.js')({ config: {} })).toThrow('FACEBOOK_CLIENT_TOKEN');
});
