// Compiles with Expo's preset, cached per NODE_ENV because tests add a plugin.
module.exports = api => {
  api.cache.using(() => process.env.NODE_ENV);
  return {
    presets: ['babel-preset-expo'],
    plugins: process.env.NODE_ENV === 'test' ? ['@babel/plugin-transform-dynamic-import'] : [],
  }; // Jest has no import()
};
