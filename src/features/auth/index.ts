// For other features. The screens load by themselves, each from its own file.
export { MobileVerification, MobileVerificationSuccess } from './MobileVerification';
export { EndToEndBanner } from './parts/EndToEndBanner';
export { findCountry } from './parts/phoneHelpers';
