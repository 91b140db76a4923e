export { Chat } from './Chat';
export type { ChatResult } from './profile';
