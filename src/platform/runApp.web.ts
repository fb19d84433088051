import { AppRegistry, InteractionManager } from 'react-native';

import { enableMouseAsFinger } from './mouseAsFinger.web';

// Lists move their render window in idle callbacks, which a busy browser can withhold indefinitely, so rows never
// appear. With a deadline, react-native-web uses timers instead.
InteractionManager.setDeadline(16);

const phone = { width: 360, height: 800, border: 12 };

/** The app has a phone layout and measures its window once, so wide windows run it in a phone-sized iframe. */
export function runApp(name: string) {
  const isFramed = window.top !== window;
  const rootTag = document.getElementById('root')!;
  if (isFramed) {
    enableMouseAsFinger();
    hideScrollBars();
  } else {
    reloadOnReturn();
  }
  if (isFramed || window.innerWidth <= 600) {
    reloadOnNewSession();
    AppRegistry.runApplication(name, { rootTag });
  } else {
    renderPhoneFrame(rootTag, name);
  }
}

/**
 * All tabs share one storage. When another one signs out, which clears it, or signs in, this one would still show the
 * previous account, but send requests as the new one.
 */
const reloadOnNewSession = () =>
  window.addEventListener('storage', ({ key }) => {
    if (key === null || key === '@isLogin') window.location.reload();
  });

/**
 * "Back" out of the app uses up the history entry that `onBackKey` keeps. Returning with "Forward" can restore the page
 * as it was, without that entry, and the next "Back" would leave from any screen.
 */
const reloadOnReturn = () =>
  window.addEventListener('pageshow', ({ persisted }) => {
    if (persisted) window.location.reload();
  });

/** Phones overlay them; a desktop browser's would take their width from the layout. */
function hideScrollBars() {
  const style = document.createElement('style');
  style.textContent = '* { scrollbar-width: none } ::-webkit-scrollbar { display: none }';
  document.head.append(style);
}

function renderPhoneFrame(root: HTMLElement, title: string) {
  const frame = document.createElement('iframe');
  frame.title = title;
  frame.src = window.location.href;
  frame.allow = 'microphone; camera; clipboard-write';
  Object.assign(frame.style, {
    flexShrink: '0',
    width: `${phone.width}px`,
    height: `${phone.height}px`,
    border: `${phone.border}px solid #2d3840`,
    borderRadius: '28px',
    background: '#ffffff',
    boxShadow: '0 24px 64px #2d384040',
  });
  Object.assign(root.style, { alignItems: 'center', justifyContent: 'center', background: '#eef0f3' });
  root.replaceChildren(frame);

  const fit = () => {
    const scale = window.innerHeight / (phone.height + 2 * phone.border + 32);
    frame.style.transform = `scale(${Math.min(1, scale)})`;
  };
  window.addEventListener('resize', fit);
  fit();
}
