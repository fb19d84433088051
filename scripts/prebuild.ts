// Generates the native projects in a temporary folder and checks what only a device build would otherwise reveal.
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

import { run } from './run';

const sources = ['app.config.js', 'firebase.json', 'package.json', 'index.ts', 'assets', 'plugins'];

const sampleServiceFiles = {
  'google-services.json': JSON.stringify({ project_info: { project_id: 'sample' }, client: [] }),
  'GoogleService-Info.plist': `<?xml version="1.0" encoding="UTF-8"?>
<plist version="1.0"><dict><key>PROJECT_ID</key><string>sample</string></dict></plist>`,
};

const builds = [
  { name: 'without service files', host: 'http://192.0.2.1:4100/', hasServices: false },
  { name: 'with service files', host: 'https://api.example/', hasServices: true },
];

type Build = (typeof builds)[number];

function expectations({ host, hasServices }: Build, folder: string): Record<string, boolean> {
  const read = (file: string) => readFileSync(join(folder, file), 'utf8');
  const resources = 'android/app/src/main/res';
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  const isBlocked = (permission: string) => manifest.includes(`.${permission}" tools:node="remove"`);
  const infoPlist = read('ios/Orvanta/Info.plist');
  const activity = read('android/app/src/main/java/com/orvanta/app/MainActivity.kt');

  return {
    'iOS links frameworks dynamically':
      JSON.parse(read('ios/Podfile.properties.json'))['ios.useFrameworks'] === 'dynamic',
    'the push entitlement follows the service file':
      read('ios/Orvanta/Orvanta.entitlements').includes('aps-environment') === hasServices,
    'the push background mode follows the service file': infoPlist.includes('remote-notification') === hasServices,
    'iOS may save an attached image to the photos': infoPlist.includes('NSPhotoLibraryAddUsageDescription'),
    'the microphone prompt names both uses': /<string>[^<]*voice notes[^<]*search[^<]*<\/string>/.test(infoPlist),
    'iOS analytics leave out the advertising id':
      !hasServices || read('ios/Podfile').includes('WithoutAdIdSupport = true'),
    'Android applies the services plugin only with its file':
      read('android/app/build.gradle').includes('google-services') === hasServices,
    'clear text is allowed only for an http host':
      manifest.includes('usesCleartextTraffic="true"') === host.startsWith('http:'),
    'unused permissions are blocked': [
      'SYSTEM_ALERT_WINDOW',
      'SCHEDULE_EXACT_ALARM',
      'AD_ID',
      'ACCESS_NOTIFICATION_POLICY',
      'RECEIVE_BOOT_COMPLETED',
      'FOREGROUND_SERVICE',
    ].every(isBlocked),
    'a restored Android app drops the intent of its first launch':
      /savedInstanceState != null\) intent = .*super\.onCreate/s.test(activity),
    'a change of font size or language keeps the Android app running': /configChanges="[^"]*\|fontScale\|.*locale/.test(
      manifest,
    ),
    'a second prebuild adds nothing twice': !/(savedInstanceState != null|fontScale).*\1/s.test(activity + manifest),
    'the shortcuts have their icon': [
      join(resources, 'mipmap-anydpi-v26/short_cut.xml'),
      'ios/Orvanta/Images.xcassets/short_cut.imageset/3x.png',
    ].every(file => existsSync(join(folder, file))),
    'the start window shows the logo': read(`${resources}/values/styles.xml`).includes(
      'windowSplashScreenAnimatedIcon',
    ),
  };
}

/** Returns what is wrong with the build. */
async function check(build: Build): Promise<string[]> {
  const folder = mkdtempSync(join(tmpdir(), 'orvanta-'));
  try {
    for (const source of sources) cpSync(source, join(folder, source), { recursive: true });
    symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction');
    if (build.hasServices) {
      for (const [name, content] of Object.entries(sampleServiceFiles)) writeFileSync(join(folder, name), content);
    }
    const env = { EXPO_PUBLIC_API_HOST: build.host, EXPO_OFFLINE: '1', CI: '1' };
    const prebuild = `npx expo prebuild "${folder}" --no-install`;
    const { ok, output } = await run(`${prebuild} && ${prebuild} --platform android`, env);
    if (!ok) return [`prebuild failed\n${output}`];
    return Object.entries(expectations(build, folder)).flatMap(([what, holds]) => (holds ? [] : `expected: ${what}`));
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

async function main() {
  for (const build of builds) {
    for (const problem of await check(build)) {
      console.log(`${build.name}, ${problem}`);
      process.exitCode = 1;
    }
  }
}

void main();
