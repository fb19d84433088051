import X from 'lucide-react-native/icons/x';
import { useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { CustomGradientButton } from '@/components/buttons/CustomGradientButton';
import { IconButton } from '@/components/buttons/IconButton';
import { images } from '@/constants/images';
import type { LocalFile } from '@/platform/filePart';
import { requestMicrophonePermission, startRecording } from '@/platform/voice';
import { useAppDispatch } from '@/state';
import { showGenericError } from '@/state/worker';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { onHandleDeniedPermission } from '../onHandleDeniedPermission';

interface AudioRecordProps {
  onRecorded: (file: LocalFile) => void;
  onClose: () => void;
}

interface Recording {
  /** Set while the microphone is on. */
  stop?: () => Promise<string | null>;
  isDiscarded?: boolean;
}

/** Always AAC, whatever the extension. The chats use the in-app player only for a name that ends in ".mp3". */
const newFileName = () => new Date().toISOString().replace(/[-:.]/g, '') + (Platform.OS === 'ios' ? '.m4a' : '.mp3');

/** Minutes, seconds and hundredths. */
const recordTime = (milliseconds: number) =>
  [milliseconds / 60000, (milliseconds / 1000) % 60, (milliseconds / 10) % 100]
    .map(part => String(Math.floor(part)).padStart(2, '0'))
    .join(':');

function discard(recording: Recording | null) {
  if (!recording) return;
  recording.isDiscarded = true;
  recording.stop?.().catch(error => console.warn('recorder', error));
  recording.stop = undefined;
}

/** Resolves with false if the microphone is denied. */
async function start(recording: Recording, onTime: (milliseconds: number) => void) {
  if (!(await requestMicrophonePermission())) return false;
  if (!recording.isDiscarded) recording.stop = await startRecording(onTime);
  // The popup may have closed while the recorder was starting.
  if (recording.isDiscarded) discard(recording);
  return true;
}

/** Records one voice note. Unmounting discards it and releases the microphone. */
export function AudioRecord({ onRecorded, onClose }: AudioRecordProps) {
  const dispatch = useAppDispatch();
  const [name] = useState(newFileName);
  const [recordSecs, setRecordSecs] = useState(0);
  const recording = useRef<Recording>(null);
  useEffect(() => () => discard(recording.current), []);

  const fail = () => {
    recording.current = null;
    setRecordSecs(0);
    dispatch(showGenericError());
  };

  const onStartRecord = () => {
    if (recording.current) return;
    recording.current = {};
    start(recording.current, setRecordSecs).then(isAllowed => {
      if (isAllowed) return;
      onClose();
      onHandleDeniedPermission('Microphone');
    }, fail);
  };

  const onStopRecord = () => {
    const own = recording.current;
    const stop = own?.stop;
    if (!stop) return;
    own.stop = undefined;
    stop().then(uri => {
      if (own.isDiscarded) return;
      if (uri) onRecorded({ uri, type: 'audio/mp4', name });
      else fail();
    }, fail);
  };

  return (
    <View style={styles.card}>
      <IconButton
        label="Close"
        source={images.GreyCrossImage}
        FallbackIcon={X}
        style={styles.cross}
        onPress={onClose}
      />
      <CustomText role="timer" size={28} weight="Medium" color={colors.darkBlue} style={styles.time}>
        {recordTime(recordSecs)}
      </CustomText>
      <CustomGradientButton
        title={recordSecs === 0 ? 'Record' : 'Stop'}
        onPress={recordSecs === 0 ? onStartRecord : onStopRecord}
        style={styles.button}
        textStyle={styles.buttonText}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: widthPixels(250),
    gap: heightPixels(12),
    padding: widthPixels(16),
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  cross: { alignSelf: 'flex-end' },
  time: { textAlign: 'center', fontVariant: ['tabular-nums'] },
  button: { width: '100%', marginTop: heightPixels(8) },
  buttonText: { letterSpacing: 0 },
});
