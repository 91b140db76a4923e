// For other features. The screens load by themselves, each from its own file.
export { StoreError } from './frame/StoreError';
export { SubmitButton } from './frame/SubmitButton';
export { MobileVerification, MobileVerificationSuccess } from './MobileVerification';
export { AuthInput } from './parts/AuthInput';
export { EndToEndBanner } from './parts/EndToEndBanner';
export { findCountry } from './parts/phoneHelpers';
export { isEmail, isPassword } from './signUp/emailFaults';
