// For other features. The screens load by themselves, each from its own file.
export { EnableNotificationsModal } from './EnableNotificationsModal';
export { FireActionsAndEventsBasedOnValue } from './FireActionsAndEventsBasedOnValue';
export { Notification } from './Notification';
export { NotificationCenterBtn } from './NotificationCenterBtn';
export { ServerPopup } from './serverPopup/ServerPopup';
