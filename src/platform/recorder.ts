import { settings } from '@/constants/settings';
import { tell } from './analytics';

/** What users see and write stays out of the recordings: they show plain shapes. */
export const recordSchematically = () => tell(sink => sink.recordSchematically?.());

/** The app names its screens itself. Without a key nothing is recorded. */
export function startRecorder() {
  const userAppKey = settings.recorderKey;
  if (!userAppKey) return;
  recordSchematically();
  tell(sink =>
    sink.start?.({ userAppKey, enableAutomaticScreenNameTagging: false, enableImprovedScreenCapture: true }),
  );
}
