/*
 * Checks how settings are resolved from several sources: the start-up data, the remote
 * configuration, the user's profile, the device and built-in defaults. Each case fills the store
 * through `resetStore` and then calls the getters, so the expected values show which source wins
 * and what happens when one is absent. The language cases also set `device` and `runtime`, which
 * live outside the store and have to be put back by hand.
 */
import type { StartupData, UserInfo } from '../../api/records';
import { settings } from '../../api/settings';
import type { LanguageId } from '../../i18n/languages';
import { device } from '../../platform/device';
import { runtime } from '../../runtime/values';
import { ExperimentFlags } from '../ExperimentFlags';
import { resetStore } from '../testing';
import type { AppState } from '../types';
import {
  FixRefUrl,
  getCDNUrl,
  getExtraStartupData,
  getOldUsersMobile,
  getStartUpProperty,
  is3rdLoginEnabled,
  isAudioCoachEnabled,
  isCachingEnabled,
  isGameBallEnabled,
  isIOSReviewStage,
  isPromoEnabled,
  isUserCustomDomain,
} from './config';
import { enableAuthByEmail, enableMobile, isFeatureEnabled } from './features';
import { getSelectedLanguage, getSelectedLanguageName, isArabicLang } from './language';

const givenStart = (startupdata?: StartupData) => resetStore({ appState: { startupdata } });

it('reads start-up data, and lacks of it', () => {
  givenStart();
  // Before any start-up data arrives, login through third parties is on, while the review stage
  // and promotions are off.
  expect([is3rdLoginEnabled(), isIOSReviewStage(), isPromoEnabled()]).toEqual([true, false, false]);
  expect(getStartUpProperty('levels')).toBeNull();

  givenStart({ stepssync: 0, ipcountry: 'EG', allow_promo: true, extras: { offer: 'a' } });
  expect([is3rdLoginEnabled(), isPromoEnabled(), isGameBallEnabled()]).toEqual([undefined, true, true]);
  // A stored 0 reads as null, just like a property that is absent, so callers cannot tell the two
  // apart.
  expect(getStartUpProperty('stepssync')).toBeNull();
  expect([getExtraStartupData('offer'), getExtraStartupData('none', 1)]).toEqual(['a', 1]);

  givenStart({ ipcountry: 'eg' });
  expect(isGameBallEnabled()).toBe(false);
});

describe('features', () => {
  // The results are for mobile, email and `asyncApi`, the last asked with a fallback of false.
  // Without a list each feature takes its default. Once a list exists it decides alone, so naming
  // only `email_reg` turns mobile off, and an empty list turns all three off.
  it.each<[string, StartupData | undefined, boolean[]]>([
    ['before the start-up data', undefined, [true, true, false]],
    ['without a list', {}, [true, true, false]],
    ['with a list', { features: ['email_reg'] }, [false, true, false]],
    ['with an empty list', { features: [] }, [false, false, false]],
  ])('%s', (_, startupdata, expected) => {
    givenStart(startupdata);
    expect([enableMobile(), enableAuthByEmail(), isFeatureEnabled('asyncApi', false)]).toEqual(expected);
  });

  // With no remote configuration the sign-up order is "before". A null for `email_reg` counts as
  // switched off, not as unset.
  it('follow the remote configuration', () => {
    givenStart();
    expect(ExperimentFlags.signupScreenOrder()).toBe('before');
    resetStore({
      appState: {
        remoteConfig: {
          conv_config: { signup: { flow: 'after' } },
          app_config: { reg_config: { email_reg: null } },
          workouts_config: { workout_config: { onboardingdisabled: true } },
        },
      },
    });
    expect(ExperimentFlags.signupScreenOrder()).toBe('after');
    expect(ExperimentFlags.isEmailRegisterEnabled()).toBe(false);
    expect(ExperimentFlags.isOnboardingTooltipsDisabled()).toBe(true);
  });
});

// Only accounts created before the configured date are asked: 31 December 2019 lies before 1
// January 2020, 2 January does not. With no date configured, nobody is asked.
it('asks older accounts for a mobile number', () => {
  const given = (createdAt: string, getMobileBefore?: string) =>
    resetStore({ appState: { user: { createdAt }, startupdata: { getMobileBefore } } });
  given('2019-12-31T12:00:00.000Z', '2020-01-01');
  expect(getOldUsersMobile()).toBe(true);
  given('2020-01-02T12:00:00.000Z', '2020-01-01');
  expect(getOldUsersMobile()).toBe(false);
  given('2019-12-31T12:00:00.000Z');
  expect(getOldUsersMobile()).toBe(false);
});

it('prefers the content host of the user, then that of the start-up data', () => {
  const given = (info: UserInfo, cdn?: string) =>
    resetStore({ appState: { user: { info }, startupdata: { cdn } } });
  given({ cdnUrl: 'https://own.test/' }, 'https://cdn.test/');
  // Passing false skips both the user's host and the start-up host and goes straight to the
  // built-in one.
  expect([getCDNUrl(), getCDNUrl(false)]).toEqual(['https://own.test/', settings.content]);
  given({}, 'https://cdn.test/');
  expect(getCDNUrl()).toBe('https://cdn.test/');
  given({});
  expect(getCDNUrl()).toBe(settings.content);
});

// Both the dynamic-link prefix and the site's address are cut off, leaving the path. Foreign links
// stay whole, and null becomes an empty string.
it('shortens links of ours', () => {
  expect(FixRefUrl(`${settings.dynamicLinks}${settings.site}post/1`)).toBe('post/1');
  expect(FixRefUrl('https://elsewhere.test/')).toBe('https://elsewhere.test/');
  expect(FixRefUrl(null)).toBe('');
});

// Case is ignored, and the domains are a list separated by commas. A username without "@" is
// compared as a whole, while one that ends in "@" has nothing after it to match.
it.each([
  ['Sara@Service.TEST', 'other.test,service.test', true],
  ['service.test', 'service.test', true],
  ['sara@mail.test', 'service.test', false],
  ['sara@', 'service.test', false],
  [undefined, 'service.test', false],
])('user %p of the domains %p: %p', (username, domains, expected) => {
  resetStore({ appState: { user: { username }, startupdata: { domains } } });
  expect(isUserCustomDomain()).toBe(expected);
});

// The order is the user's setting, then the app's, then true. An own false must win over the app's
// true, so only undefined may fall through to the next source.
it('lets the own setting decide on the video cache', () => {
  const given = (own?: boolean, app?: boolean) =>
    resetStore({ appState: { user: { info: { videoCachingEnabled: own } }, videoCachingEnabled: app } });
  given(false, true);
  expect(isCachingEnabled()).toBe(false);
  given(undefined, false);
  expect(isCachingEnabled()).toBe(false);
  given();
  expect(isCachingEnabled()).toBe(true);
});

// The app's flag is on and the gender is male in both cases, so the language alone makes the
// difference.
it('has no audio coach for men in Standard Arabic', () => {
  const given = (info: UserInfo) => resetStore({ appState: { user: { info }, isAudioCoachEnabled: true } });
  given({ gender: 'male', lang: 'ar' });
  expect(isAudioCoachEnabled()).toBe(false);
  given({ gender: 'male', lang: 'eg' });
  expect(isAudioCoachEnabled()).toBe(true);
});

describe('the language', () => {
  const { country } = device;
  // `resetStore` is not relied on for these two values: without this step the region or language
  // of one case would carry over into the next.
  afterEach(() => {
    device.country = country;
    runtime.selectedLanguage = undefined;
  });

  // The columns are the app state, the profile's language, the device's region and the expected
  // name. Choice 3 gives "en" even over a profile with "ar". The unknown choice 4 is passed over,
  // and the profile's "en" then wins over the region EG, which by itself would give "eg". The
  // profile's "fr" is not accepted either, so that case ends at "eg".
  it.each<[string, Partial<AppState>, string | undefined, string, string]>([
    ['chosen', { selectedLanguage: 3 }, 'ar', 'KW', 'en'],
    ['chosen, but unknown', { selectedLanguage: 4 as LanguageId }, 'en', 'EG', 'en'],
    ['of the profile', {}, 'ar', 'EG', 'ar'],
    ['of a Gulf region', {}, undefined, 'KW', 'ar'],
    ['of Egypt', {}, undefined, 'EG', 'eg'],
    ['of elsewhere', {}, 'fr', 'US', 'eg'],
  ])('is the one %s', (_, appState, lang, region, expected) => {
    device.country = region;
    resetStore({ appState: { ...appState, user: { info: { lang } } } });
    expect(getSelectedLanguageName()).toBe(expected);
  });

  // The store has no chosen language here, so the 3 can only come from `runtime`.
  it('outlives the record of a user who is being deleted', () => {
    resetStore();
    runtime.selectedLanguage = 3;
    expect(getSelectedLanguage()).toBe(3);
  });

  // Both "en" and "us" count as English; a missing value counts as Arabic.
  it('is Arabic unless the requests say English', () => {
    const isArabic = (appLang?: string) => {
      resetStore({ appState: { appLang } as Partial<AppState> });
      return isArabicLang();
    };
    expect(['eg', undefined, 'en', 'us'].map(isArabic)).toEqual([true, true, false, false]);
  });
});
