import 'expo';

import { AppRegistry } from 'react-native';

import { runApp } from './src/platform/runApp';

AppRegistry.registerComponent('Orvanta', () => require('./src/app/Root').App);
runApp('Orvanta');
