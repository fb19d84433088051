// Prepares the globals and native mocks that tests rely on, deriving the port from the process id:
// 45678 gives 15678, always within 10000 to 29999.
process.env.EXPO_PUBLIC_API_HOST = `http://127.0.0.1:${10000 + (process.pid % 20000)}/`; // several runs may share the machine

// Puts back the Node versions that the test environment saved in nodeNetwork.
for (const [name, value] of Object.entries(nodeNetwork)) {
  Object.defineProperty(globalThis, name, { value, writable: true, configurable: true });
}

// Native modules that the preset doesn't mock.
jest.mock('expo-audio', () => ({
  requestRecordingPermissionsAsync: async () => ({ granted: true }),
  setAudioModeAsync: async () => {},
  createAudioPlayer: () => ({ addListener: () => ({ remove() {} }), play() {}, pause() {}, remove() {}, release() {} }),
  AudioModule: {},
  RecordingPresets: {},
}));
jest.mock('expo-speech-recognition', () => ({
  ExpoSpeechRecognitionModule: { isRecognitionAvailable: () => false },
}));
