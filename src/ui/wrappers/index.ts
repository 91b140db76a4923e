// What no first screen needs (lists, text fields) is exported by the index of this room only.
export * from './plain';
export { type PictureSource, TrivonaImage, type TrivonaImageProps } from './TrivonaImage';
export { TrivonaLoading } from './TrivonaLoading';
export { TrivonaScrollView, type TrivonaScrollViewProps } from './TrivonaScrollView';
export { TrivonaText, type TrivonaTextProps } from './TrivonaText';
export { TrivonaTouchableOpacity, type TrivonaTouchableOpacityProps } from './TrivonaTouchableOpacity';
