const { AndroidConfig, withAndroidManifest, withMainActivity } = require('expo/config-plugins');

// When Android restores the app, it passes the intent of the first launch again: an old notification, shortcut or link.
const restored = 'if (savedInstanceState != null) intent = android.content.Intent(this, javaClass)';

// Without these, a change of font size, display size or language remounts the app and loses what was typed.
const configChanges = ['fontScale', 'density', 'locale', 'layoutDirection'];

// Without --clean, prebuild passes the files that the last run has already changed.
const forgetLaunchIntent = mod => {
  const { contents } = mod.modResults;
  if (!contents.includes(restored)) {
    mod.modResults.contents = contents.replace('super.onCreate(null)', `${restored}\n    $&`);
  }
  return mod;
};

const keepRunning = mod => {
  const { $: attributes } = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
  const present = attributes['android:configChanges'].split('|');
  attributes['android:configChanges'] = [...new Set([...present, ...configChanges])].join('|');
  return mod;
};

module.exports = config => withAndroidManifest(withMainActivity(config, forgetLaunchIntent), keepRunning);
