export { SelectAppLanguage } from './SelectAppLanguage';
