// For other features. The screens load by themselves, each from its own file.
export { Support } from './Support';
