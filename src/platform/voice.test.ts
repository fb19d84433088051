import { afterEach, beforeEach, expect, jest, test } from '@jest/globals';
import { File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';

import { settle } from '../../test/server';
import { playSound, startRecording } from './voice';

type StatusListener = (status: object) => void;

const defaults = {
  released: 0,
  stopStatus: undefined as object | undefined,
  played: '',
  emit: (() => {}) as StatusListener,
};
const mockAudio = { ...defaults };
beforeEach(() => void Object.assign(mockAudio, defaults));
afterEach(() => void jest.restoreAllMocks());

jest.mock('expo-audio', () => {
  const release = () => void mockAudio.released++;
  class AudioRecorder {
    uri = 'file:///note.m4a';
    prepareToRecordAsync = async () => {};
    record() {}
    stop = async () => mockAudio.stopStatus;
    release = release;
  }
  return {
    AudioModule: { AudioRecorder },
    RecordingPresets: { HIGH_QUALITY: {} },
    setAudioModeAsync: async () => {},
    createAudioPlayer(uri: string) {
      mockAudio.played = uri;
      const addListener = (_: string, listener: StatusListener) => {
        mockAudio.emit = listener;
        return { remove() {} };
      };
      return { addListener, play() {}, pause() {}, remove() {}, release };
    },
  };
});

// Only Android's `stop` returns a status, and it leaves out the URL when it has failed.
test.each([
  ['iOS', undefined, 'file:///note.m4a'],
  ['Android', { url: 'file:///note.m4a' }, 'file:///note.m4a'],
  ['Android, failed', { durationMillis: 40 }, null],
])('a stopped recording returns its file, if it has one (%s)', async (_, stopStatus, uri) => {
  mockAudio.stopStatus = stopStatus;
  const stop = await startRecording(() => {});
  expect(await stop()).toBe(uri);
  expect(mockAudio.released).toBe(1);
});

const mp4 = [0, 0, 0, 24, ...Buffer.from('ftypmp42')];

test.each<['ios' | 'android', string, number[], string]>([
  ['ios', 'MPEG-4', mp4, 'note.mp3.m4a'],
  ['ios', 'raw AAC', [0xff, 0xf1, 0x50, 0x80], 'note.mp3.aac'],
  ['ios', 'MP3', [0xff, 0xfb, 0x90, 0x64], 'note.mp3'],
  ['ios', 'tagged MP3', [...Buffer.from('ID3')], 'note.mp3'],
  ['android', 'MPEG-4', mp4, 'note.mp3'],
])('%s plays %s from a file whose extension it accepts', (os, _, bytes, name) => {
  jest.replaceProperty(Platform, 'OS', os);
  const note = new File(Paths.document, 'note.mp3');
  note.write(new Uint8Array(bytes));
  playSound(
    note.uri,
    () => {},
    () => {},
  );
  expect(mockAudio.played).toBe(new File(Paths.document, name).uri);
  expect(new File(mockAudio.played).bytesSync()).toEqual(new Uint8Array(bytes));
});

test('a player reports its error, and is released when it is stopped', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const onFailure = jest.fn();
  const stop = playSound('file:///note.mp3', () => {}, onFailure);
  await settle();
  mockAudio.emit({ error: null });
  expect(onFailure).not.toHaveBeenCalled();
  mockAudio.emit({ error: 'Cannot Open' });
  expect(onFailure).toHaveBeenCalledTimes(1);
  stop();
  expect(mockAudio.released).toBe(1);
});
