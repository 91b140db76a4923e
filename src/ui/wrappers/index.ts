// Only what the first screens need. Everything else, such as lists and text fields, is exported by `ui/index.ts`.
export * from './plain';
export { type PictureSource, TrivonaImage, type TrivonaImageProps } from './TrivonaImage';
export { TrivonaLoading } from './TrivonaLoading';
export { TrivonaScrollView, type TrivonaScrollViewProps } from './TrivonaScrollView';
export { TrivonaText, type TrivonaTextProps } from './TrivonaText';
export { TrivonaTouchableOpacity, type TrivonaTouchableOpacityProps } from './TrivonaTouchableOpacity';
