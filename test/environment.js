// The React Native preset stubs out the network globals. Keep Node's, so that tests can talk to a real server.
const Environment = require('@react-native/jest-preset/jest/react-native-env.js');

module.exports = class extends Environment {
  constructor(...args) {
    super(...args);
    this.global.nodeNetwork = { fetch, Headers, Request, Response, FormData, Blob, File, AbortController, AbortSignal };
  }
};
