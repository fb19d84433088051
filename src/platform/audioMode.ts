import { setAudioModeAsync } from 'expo-audio';

// Without `playsInSilentMode`, iOS mutes playback while the silent switch is on.
export const setAudioMode = (allowsRecording: boolean) =>
  setAudioModeAsync({ allowsRecording, playsInSilentMode: true });
