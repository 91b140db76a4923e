export { followLine, lineIsGood, sendWaiting } from './list';
