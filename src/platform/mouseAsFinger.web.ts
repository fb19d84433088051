/** Pixels the mouse moves before a press becomes a drag. */
const slop = 6;
/** A released drag glides on as far as it would get in this many milliseconds. */
const glideTime = 250;

const axes = {
  x: { overflow: 'overflowX', offset: 'scrollLeft', edge: 'left', size: 'clientWidth', total: 'scrollWidth' },
  y: { overflow: 'overflowY', offset: 'scrollTop', edge: 'top', size: 'clientHeight', total: 'scrollHeight' },
} as const;
type Axis = keyof typeof axes;

function scrollerAround(element: HTMLElement | null, axis: Axis): HTMLElement | undefined {
  if (!element) return undefined;
  const { overflow, size, total } = axes[axis];
  const scrolls = element[total] > element[size] && /auto|scroll/.test(getComputedStyle(element)[overflow]);
  return scrolls ? element : scrollerAround(element.parentElement, axis);
}

/** For scrollers whose snapping is switched off: the timer that switches it back on. */
const snapTimers = new WeakMap<HTMLElement, ReturnType<typeof setTimeout>>();

function startScroll(scroller: HTMLElement, axis: Axis, from: PointerEvent) {
  const { offset, edge, size } = axes[axis];
  const { scrollSnapType, transform } = getComputedStyle(scroller);
  const isPaged = scrollSnapType !== 'none' || snapTimers.has(scroller);
  clearTimeout(snapTimers.get(scroller));
  // An inverted list is mirrored by a transform.
  const direction = new DOMMatrix(transform)[axis === 'x' ? 'a' : 'd'] < 0 ? 1 : -1;
  const start = scroller[offset];
  let last = { travel: 0, time: from.timeStamp, speed: 0 };
  if (isPaged) scroller.style.scrollSnapType = 'none';

  return {
    move(event: PointerEvent) {
      const travel = direction * (event[axis] - from[axis]);
      const elapsed = Math.max(event.timeStamp - last.time, 8);
      last = { travel, time: event.timeStamp, speed: (travel - last.travel) / elapsed };
      scroller[offset] = start + travel;
    },
    end({ timeStamp }: PointerEvent) {
      const travel = last.travel + (timeStamp - last.time < 100 ? last.speed * glideTime : 0);
      const page = scroller[size];
      const turn = Math.abs(travel) > page / 4 ? Math.sign(travel) : 0;
      const target = isPaged ? (Math.round(start / page) + turn) * page : start + travel;
      // Not scrollTo: ScrollView replaces that method on its element.
      scroller.scroll({ [edge]: target, behavior: 'smooth' });
      if (!isPaged) return;
      // Snapping any earlier would jump to the nearest page.
      const timer = setTimeout(() => {
        scroller.style.scrollSnapType = '';
        snapTimers.delete(scroller);
      }, 2 * glideTime);
      snapTimers.set(scroller, timer);
    },
  };
}

const isInField = ({ target }: Event) => target instanceof Element && target.closest('input, textarea') !== null;

function swallow(event: Event) {
  event.stopPropagation();
  event.preventDefault();
}

/** Makes a mouse drag scroll like a swipe, and keeps it from ending in a click. */
export function enableMouseAsFinger() {
  let press: PointerEvent | undefined;
  let isDrag = false;
  let scroll: ReturnType<typeof startScroll> | undefined;
  const listen = <Type extends keyof WindowEventMap>(type: Type, listener: (event: WindowEventMap[Type]) => void) =>
    window.addEventListener(type, listener, { capture: true });

  listen('pointerdown', event => {
    isDrag = false;
    press = event.pointerType === 'mouse' && event.button === 0 && !isInField(event) ? event : undefined;
  });

  listen('pointermove', event => {
    if (!press || !event.buttons) return;
    const [dx, dy] = [Math.abs(event.x - press.x), Math.abs(event.y - press.y)];
    if (!isDrag && Math.max(dx, dy) > slop) {
      isDrag = true;
      const axis = dx > dy ? 'x' : 'y';
      const scroller = scrollerAround(press.target as HTMLElement, axis);
      scroll = scroller && startScroll(scroller, axis, press);
    }
    scroll?.move(event);
  });

  listen('pointerup', event => {
    scroll?.end(event);
    press = scroll = undefined;
    setTimeout(() => (isDrag = false));
  });

  listen('click', event => isDrag && swallow(event));

  // Dragging an image out or selecting text would take the gesture from the app.
  for (const type of ['dragstart', 'selectstart'] as const) listen(type, event => press && swallow(event));
}
