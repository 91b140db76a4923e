// For other features. The screens aren't exported here: each is loaded from its own file when it is needed.
export { Support } from './Support';
