export { Prepare, type PrepareParams } from './Prepare';
