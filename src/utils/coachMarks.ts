import type { CoachMarkName } from '@/constants/coachMarks';
import { getData, storeData } from './storage';

type UserId = string | number | undefined;

/** Which coach marks each user has seen. */
type SeenLearningModalMap = Record<string, Record<string, boolean>>;

const key = '@seen_learning_modals';
const readSeen = () => getData<SeenLearningModalMap>(key);

export async function hasSeenLearningModal(userId: UserId, name: CoachMarkName | '') {
  if (!userId && !name) return false;
  return (await readSeen())?.[String(userId)]?.[name] === true;
}

export const createUpdatedSeenLearningModal = (
  map: SeenLearningModalMap | null | undefined,
  userId: string | number,
  name: CoachMarkName,
): SeenLearningModalMap => ({ ...map, [userId]: { ...map?.[userId], [name]: true } });

let writing = Promise.resolve();

/** Writes are queued, because each one replaces the whole map. */
export const rememberCoachMark = (userId: string | number, name: CoachMarkName) =>
  (writing = writing.then(async () => storeData(key, createUpdatedSeenLearningModal(await readSeen(), userId, name))));
