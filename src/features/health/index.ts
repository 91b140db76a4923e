export { Permissions } from './Permissions';
