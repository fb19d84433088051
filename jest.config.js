const { transformIgnorePatterns } = require('jest-expo/android/jest-preset');

const [first, ...rest] = transformIgnorePatterns;

module.exports = {
  preset: 'jest-expo/android',
  testEnvironment: '<rootDir>/test/environment.js',
  setupFiles: ['<rootDir>/test/setup.js'],
  testMatch: ['<rootDir>/{src,marketplace,scripts,test}/**/*.test.ts?(x)'],
  testTimeout: 30000, // a screen's first render on a cold cache takes seconds
  // These packages ship untranspiled ES modules.
  transformIgnorePatterns: [first.replace('(?!(', '(?!(react-redux|redux|@redux-saga|'), ...rest],
  moduleNameMapper: {
    '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
    '^@react-native-async-storage/async-storage$': '@react-native-async-storage/async-storage/jest/async-storage-mock',
    '^axios$': 'axios/dist/node/axios.cjs', // the tests talk to a real server
    // Tests use the web implementations of these native modules.
    '/platform/(push|contacts|secure|files|WebPage)$': '<rootDir>/src/platform/$1.web',
    '/analyticsService$': '<rootDir>/src/platform/analyticsService.web',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
};
