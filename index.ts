import './src/platform/stylesOnUse';
import 'expo';
import { CodePushRoot } from './src/app/CodePushRoot';
import { registerApp } from './src/platform/registerApp';

registerApp('trivona', CodePushRoot);
