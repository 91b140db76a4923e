// Stands in until the feature `home` exists, and goes with it.
export { Landing } from './Landing';
