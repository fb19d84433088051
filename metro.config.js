const { getDefaultConfig } = require('expo/metro-config');

const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));

// EXPO_PUBLIC_ variables are inlined at build time, so they must be part of the cache key.
module.exports = { ...getDefaultConfig(__dirname), cacheVersion: JSON.stringify(settings.sort()) };
