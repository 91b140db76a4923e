import './src/platform/stylesOnUse';
import 'expo';
import { registerApp } from './src/platform/registerApp';

registerApp('trivona', () => require('./src/app/CodePushRoot').CodePushRoot);
