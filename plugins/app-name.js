// Expo's native projects launch a component called "main"; ours is registered under the app's name.
const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

const named = /(getMainComponentName\(\): String = |withModuleName: )"main"/g;

const rename = mod => {
  mod.modResults.contents = mod.modResults.contents.replace(named, `$1"${mod.name}"`);
  return mod;
};

module.exports = config => withAppDelegate(withMainActivity(config, rename), rename);
