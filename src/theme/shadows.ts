import { colors } from './colors';

/** Looks like Android's `elevation`, which would also raise the view above siblings with a higher `zIndex`. */
export const raised = (elevation = 5, color: string = colors.black) => ({
  boxShadow: `0 ${elevation / 3}px ${elevation / 1.5}px ${color}33`,
});
