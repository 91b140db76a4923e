// Stands in until the features `auth` and `home` exist, and goes with them.
export { Intro } from './Intro';
export { Landing } from './Landing';
