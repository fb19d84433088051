const held = 'held';

/** Holds an entry of the browser's history, so that its back key goes back in the app before it leaves it. */
export function onBackKey(goBack: () => boolean): () => void {
  const hold = () => history.state !== held && history.pushState(held, '');
  const press = () => {
    // What lies over the page closes first. The toolkit's windows know only this key.
    const isCovered = document.querySelector('[role=dialog][aria-modal=true]');
    if (isCovered) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
    else if (!goBack()) return history.back();
    hold();
  };
  hold();
  window.addEventListener('popstate', press);
  return () => window.removeEventListener('popstate', press);
}
