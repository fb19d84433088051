export { closeScreen } from './closeScreen';
export { navigationRef, open, startAtHome, startWith, type Target } from './open';
export * from './openers';
export type { ScreenProps } from './routes';
export { targets, webPage } from './targets';
