export { BackButton, type BackButtonProps } from './BackButton';
export { BusyScreen } from './BusyScreen';
export { goBack, goBackOnceInFront, type ScreenNavigation } from './goBack';
export { EditButton, HeaderButton } from './HeaderButtons';
export { HeaderIcon } from './HeaderIcon';
export { resetTo } from './resetTo';
export { Screen, type ScreenPopup, type ScreenProps } from './Screen';
export { TopHeader, type TopHeaderProps } from './TopHeader';
