export { InvitedPopup } from './InvitedPopup';
export { InviteFriends } from './InviteFriends';
export { GameBallBanner } from './loyalty/GameBallBanner';
