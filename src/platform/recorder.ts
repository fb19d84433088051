import { settings } from '@/constants/settings';
import { forEachSink } from './analytics';

/** Schematic mode records wireframes only, keeping screen content and input private. */
export const recordSchematically = () => forEachSink(sink => sink.recordSchematically?.());

/** Does nothing without a key. Screens are tagged manually. */
export function startRecorder() {
  const userAppKey = settings.recorderKey;
  if (!userAppKey) return;
  recordSchematically();
  forEachSink(sink =>
    sink.start?.({ userAppKey, enableAutomaticScreenNameTagging: false, enableImprovedScreenCapture: true }),
  );
}
