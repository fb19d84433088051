import 'expo';

import { AppRegistry } from 'react-native';

import { receiveInBackground } from './src/app/push/messages';
import { onBackgroundPush } from './src/platform/push';
import { runApp } from './src/platform/runApp';

AppRegistry.registerComponent('Orvanta', () => require('./src/app/Start').Start);
onBackgroundPush(receiveInBackground);
runApp('Orvanta');
