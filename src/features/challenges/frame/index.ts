export { ChallengeCover } from './ChallengeCover';
export { CoverButton } from './CoverButton';
export { FadingHeader } from './FadingHeader';
export { LeavePopup } from './LeavePopup';
export { LogoCard } from './LogoCard';
export { leaveChallenge } from './leaveChallenge';
export { OptionsSheet } from './OptionsSheet';
export { TermsPopup } from './TermsPopup';
