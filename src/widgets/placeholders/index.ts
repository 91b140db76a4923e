export { ImageCombo } from './ImageCombo';
export { LoadingImage } from './LoadingImage';
export { LoadingLogo } from './LoadingLogo';
export { NotLoaded } from './NotLoaded';
export * from './skeletons';
export { ThreeDotsLoader } from './ThreeDotsLoader';
export { TodayPanelImage } from './TodayPanelImage';
