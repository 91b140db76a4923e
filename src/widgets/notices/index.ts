export { CARD_GAP, NotificationCardParts } from './NotificationCardParts';
