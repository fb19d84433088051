const { getDefaultConfig } = require('expo/metro-config');

const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));

// Settings are written into the modules that read them, so modules kept from a build with other settings are of no use.
module.exports = { ...getDefaultConfig(__dirname), cacheVersion: JSON.stringify(settings.sort()) };
