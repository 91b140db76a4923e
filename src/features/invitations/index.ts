export { InvitedPopup } from './InvitedPopup';
export { InviteFriends } from './InviteFriends';
