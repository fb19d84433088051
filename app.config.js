const { existsSync } = require('fs');

// Push and analytics need the operator's own service files. Without them the app builds and runs with neither.
const serviceFile = name => (existsSync(`${__dirname}/${name}`) ? `./${name}` : undefined);
const androidServices = serviceFile('google-services.json');
const iosServices = serviceFile('GoogleService-Info.plist');
const servicePlugins = [
  '@react-native-firebase/app',
  '@react-native-firebase/messaging',
  ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
];

// Release builds block http: by default, and the default host is the local marketplace.
const usesCleartextTraffic = (process.env.EXPO_PUBLIC_API_HOST ?? 'http:').startsWith('http:');

const icon = './assets/icon.png';
const whiteIcon = './assets/notification.png';
// Several plugins set this one prompt, and the last of them wins.
const microphonePermission = 'Orvanta records voice notes for your chats and listens to your spoken searches.';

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
    googleServicesFile: androidServices,
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    // Added by the template and by libraries; the app uses none of them.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.SCHEDULE_EXACT_ALARM',
      'android.permission.ACCESS_NOTIFICATION_POLICY',
      'android.permission.RECEIVE_BOOT_COMPLETED',
      'android.permission.FOREGROUND_SERVICE',
      'com.google.android.gms.permission.AD_ID',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
    ],
    adaptiveIcon: { foregroundImage: icon, backgroundColor: '#ffffff' },
  },
  ios: {
    bundleIdentifier: 'com.orvanta.app',
    googleServicesFile: iosServices,
    // Xcode switches this to production when it archives.
    entitlements: iosServices && { 'aps-environment': 'development' },
    infoPlist: {
      LSApplicationQueriesSchemes: ['whatsapp', 'tel', 'telprompt', 'mailto'],
      // Without it, "Save Image" in the share sheet of an attachment ends the app.
      NSPhotoLibraryAddUsageDescription: 'Orvanta saves the pictures of your chats when you ask for it.',
      ...(iosServices && { UIBackgroundModes: ['remote-notification'] }),
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: icon },
  experiments: { reactCompiler: true },
  plugins: [
    ['expo-splash-screen', { image: './assets/logo.png', imageWidth: 160, backgroundColor: '#ffffff' }],
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-audio', { microphonePermission, enableBackgroundPlayback: false }],
    [
      'expo-speech-recognition',
      {
        microphonePermission,
        speechRecognitionPermission: 'Orvanta turns your spoken search into text.',
      },
    ],
    ['expo-contacts', { contactsPermission: 'Orvanta saves a buyer or seller to your contacts when you ask for it.' }],
    [
      'expo-image-picker',
      {
        photosPermission: 'Orvanta uses the pictures you choose.',
        cameraPermission: 'Orvanta takes pictures for your products and profile.',
        microphonePermission, // `false` would remove the permission from the whole app
      },
    ],
    [
      'expo-quick-actions',
      {
        androidIcons: { short_cut: { foregroundImage: icon, backgroundColor: '#ffffff' } },
        iosIcons: { short_cut: { '3x': whiteIcon } }, // iOS renders only its shape
      },
    ],
    ['react-native-notify-kit', { android: { icons: [{ name: 'ic_notification', path: whiteIcon, type: 'small' }] } }],
    './plugins/app-name',
    './plugins/main-activity',
    './plugins/android-res',
    ...(androidServices || iosServices ? servicePlugins : []),
    // The messaging library stops `pod install` on static linkage.
    ['expo-build-properties', { android: { usesCleartextTraffic }, ios: { useFrameworks: 'dynamic' } }],
  ],
};
