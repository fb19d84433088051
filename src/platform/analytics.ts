/** Where events and screen recordings go. A maker's service is one object that implements this. */
export type Sink = {
  event(name: string, params?: Record<string, unknown>): void;
  screen?(name: string): void;
  user?(key: string, value: string): void;
};
let sinks: Sink[] = [];
export const setSinks = (s: Sink[]) => {
  sinks = s;
};
const each = (f: (s: Sink) => void) =>
  sinks.forEach(s => {
    try {
      f(s);
    } catch (e) {
      console.log(e);
    }
  });
export const event = (name: string, params?: Record<string, unknown>) =>
  each(s => s.event(name.replace(/ /g, '_'), params));
export const screen = (name: string) => each(s => s.screen?.(name));
export const user = (key: string, value: string) => each(s => s.user?.(key, value));
