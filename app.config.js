const { existsSync } = require('fs');

// Push messages need the maker's own service files. Without them the app builds and runs, only without push.
const serviceFile = name => (existsSync(`${__dirname}/${name}`) ? { googleServicesFile: `./${name}` } : {});
const androidPush = serviceFile('google-services.json');
const iosPush = serviceFile('GoogleService-Info.plist');
const hasPush = Boolean(androidPush.googleServicesFile || iosPush.googleServicesFile);

const icon = './assets/icon.png';
const microphonePermission = 'Orvanta records voice notes for your chats.';

module.exports = {
  name: 'Orvanta',
  slug: 'orvanta',
  version: '1.0.0',
  scheme: 'orvanta',
  orientation: 'portrait',
  icon,
  platforms: ['android', 'ios', 'web'],
  android: {
    package: 'com.orvanta.app',
    ...androidPush,
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    adaptiveIcon: { foregroundImage: icon, backgroundColor: '#ffffff' },
  },
  ios: {
    bundleIdentifier: 'com.orvanta.app',
    ...iosPush,
    infoPlist: { LSApplicationQueriesSchemes: ['whatsapp', 'tel', 'telprompt', 'mailto'] },
  },
  web: { bundler: 'metro', output: 'single', favicon: icon },
  experiments: { reactCompiler: true },
  plugins: [
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-audio', { microphonePermission, enableBackgroundPlayback: false }],
    [
      'expo-speech-recognition',
      {
        microphonePermission: 'Orvanta listens to your search.',
        speechRecognitionPermission: 'Orvanta turns your spoken search into text.',
      },
    ],
    ['expo-contacts', { contactsPermission: 'Orvanta saves a buyer or seller to your contacts when you ask for it.' }],
    [
      'expo-image-picker',
      {
        photosPermission: 'Orvanta uses the pictures you choose.',
        cameraPermission: 'Orvanta takes pictures for your products and profile.',
        microphonePermission, // `false` would take the microphone from the whole app
      },
    ],
    ['expo-quick-actions', { androidIcons: { shortcut: { foregroundImage: icon, backgroundColor: '#ffffff' } } }],
    [
      'react-native-notify-kit',
      { android: { icons: [{ name: 'ic_notification', path: './assets/notification.png', type: 'small' }] } },
    ],
    './plugins/app-name',
    './plugins/android-res',
    ...(hasPush ? ['@react-native-firebase/app', '@react-native-firebase/messaging'] : []),
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
  ],
};
