import './src/platform/stylesOnUse';
import 'expo';
import './src/platform/licences';
import { registerApp } from './src/platform/registerApp';

registerApp('trivona', () => require('./src/app/CodePushRoot').CodePushRoot);
