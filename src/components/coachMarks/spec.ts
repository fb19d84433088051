import type { CoachMarkName } from '@/constants/coachMarks';
import type { images } from '@/constants/images';

export interface Artwork {
  image: keyof typeof images;
  left: number;
  width: number;
  /** Defaults to a square. */
  height?: number;
  /** Scales the height with the screen's width too. */
  keepsRatio?: boolean;
  /** Extends the touch target to the right edge of the screen. */
  reachesEdge?: boolean;
  /** Distance from the text. */
  gap?: number;
}

/** Position override for paid members, whose home screen has a different layout. */
interface Place {
  /** The left edge of the text; `above` is that of the artwork above it. */
  left: number;
  above?: number;
}

export interface CoachMarkSpec {
  /** The storage key that records the mark as seen. */
  seen: CoachMarkName;
  title?: string;
  /** The image's accessible name, where there is no title to use for it. */
  label?: string;
  text: string;
  titleBox: [lines: number, width: number];
  textBox: [lines: number | undefined, width: number];
  /** From the top of the screen. */
  top: number;
  left: number;
  /** Pressable images of the control, above or below the text. */
  above?: Artwork;
  below?: Artwork;
  paid?: Place;
  /** Moves with the tab bar, like the marks of the tabs themselves. */
  showsTabBar?: boolean;
  /** Pressing only dismisses the mark, without running the control's action. */
  skipsAction?: boolean;
}
