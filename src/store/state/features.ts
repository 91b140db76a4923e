import { getAppState } from './access';

type Feature = 'appTour' | 'asyncApi' | 'email_reg' | 'mobile_reg' | 'ramadan_popup';

/** If the server sends a list of features, those that are missing are off, whatever `fallback` says. */
export const isFeatureEnabled = (name: Feature, fallback = true): boolean => {
  const features = getAppState().startupdata?.features;
  return features ? features.includes(name) : fallback;
};

export const enableMobile = (): boolean => isFeatureEnabled('mobile_reg');
export const enableAuthByEmail = (): boolean => isFeatureEnabled('email_reg');
export const isRamadan = (): boolean => false;
export const displayChallenges = (): boolean => true;
