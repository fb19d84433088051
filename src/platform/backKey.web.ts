const marker = 'held';

let holders: (() => void)[] = [];

/** Keeps a spare history entry, so that the browser's back key navigates in the app before it leaves it. */
export function onBackKey(goBack: () => boolean): () => void {
  const pushEntry = () => history.state !== marker && history.pushState(marker, '');
  const onPopState = () => {
    // An open modal closes first; react-native-web's modals only listen for Escape.
    const holder = holders.at(-1);
    const isCovered = document.querySelector('[role=dialog][aria-modal=true]');
    if (isCovered) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
    else if (holder) holder();
    else if (!goBack()) return history.back();
    pushEntry();
  };
  pushEntry();
  window.addEventListener('popstate', onPopState);
  return () => window.removeEventListener('popstate', onPopState);
}

export function holdBackKey(handler: () => void): () => void {
  holders.push(handler);
  return () => {
    holders = holders.filter(other => other !== handler);
  };
}
