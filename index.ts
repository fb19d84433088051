/*
 * Registers the root component, loaded only when its provider function runs, then the background
 * push handler, then starts the app.
 */
import 'expo';

import { AppRegistry } from 'react-native';

import { onBackgroundPush } from './src/platform/push';
import { runApp } from './src/platform/runApp';
import { receiveInBackground } from './src/push/messages';

AppRegistry.registerComponent('Orvanta', () => require('./src/app/Start').Start);
onBackgroundPush(receiveInBackground);
runApp('Orvanta');
