export { AuthButton, type AuthButtonProps, type SocialNetwork } from './AuthButton';
export { AuthInput, type AuthInputProps } from './AuthInput';
export { AuthNumber, type AuthNumberProps } from './AuthNumber';
export {
  type AppleProfile,
  constructAppleUserObject,
  isAppleUserAuthorized,
  requestAppleCredentials,
} from './appleSignIn';
export { EndToEndBanner } from './EndToEndBanner';
export { MemberUserSigningButton } from './MemberUserSigningButton';
export { findCountry, isValidNumberForRegion, numberFrom, toEnDigit } from './phoneHelpers';
export { QRCode, type QrRead } from './QRCode';
export { SecondaryHeader, type SecondaryHeaderProps } from './SecondaryHeader';
export { SocialButtons } from './SocialButtons';
export { type GoogleFailure, googleFailure, signInWithGoogle } from './signInWithGoogle';
export { TermsAndConditionsLink } from './TermsAndConditionsLink';
export { TwitterManager } from './TwitterManager';
