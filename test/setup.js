process.env.EXPO_PUBLIC_API_HOST = `http://127.0.0.1:${4200 + Number(process.env.JEST_WORKER_ID)}/`;

for (const [name, value] of Object.entries(nodeNetwork)) {
  Object.defineProperty(globalThis, name, { value, writable: true, configurable: true });
}

// Native parts that no preset stands in for.
jest.mock('expo-audio', () => ({
  requestRecordingPermissionsAsync: async () => ({ granted: true }),
  setAudioModeAsync: async () => {},
  createAudioPlayer: () => ({ addListener: () => ({ remove() {} }), play() {}, pause() {}, remove() {} }),
  AudioModule: {},
  RecordingPresets: {},
}));
jest.mock('expo-speech-recognition', () => ({
  ExpoSpeechRecognitionModule: { isRecognitionAvailable: () => false },
}));
