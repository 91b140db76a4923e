// For other features. The screens aren't exported here: each is loaded from its own file when it is needed.
export { EnableNotificationsModal } from './EnableNotificationsModal';
export { FireActionsAndEventsBasedOnValue } from './FireActionsAndEventsBasedOnValue';
export { Notification } from './Notification';
export { NotificationCenterBtn } from './NotificationCenterBtn';
export { ServerPopup } from './serverPopup/ServerPopup';
