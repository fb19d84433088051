// The phone's preset replaces the network classes by ones without a network: keep Node's, so that a test can talk to a real server.
const Env = require('@react-native/jest-preset/jest/react-native-env.js');
module.exports = class extends Env {
  constructor(...args) {
    super(...args);
    this.global.nodeNet = { fetch, Headers, Request, Response, FormData, Blob, AbortController, AbortSignal };
  }
};
