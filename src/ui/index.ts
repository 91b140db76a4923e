export * from './basics';
export * from './components';
export { SoundManager, type SoundName } from './SoundManager';
export { offsetFromStart } from './scrolling/metrics';
export * from './windows';
