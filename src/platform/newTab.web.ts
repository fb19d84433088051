import { alert } from './dialogs';

/** Safari allows a new tab only while it handles a press, not after a request. The alert's button is another press. */
export function openTab(url: string): void {
  // With "noopener", `open` returns null for an opened tab as well.
  const tab = window.open(url, '_blank');
  if (tab) {
    tab.opener = null;
    return;
  }
  alert('Open a new tab?', 'Your browser blocked it and needs another press.', [
    { text: 'Cancel', cancel: true },
    { text: 'Open', onPress: () => openTab(url) },
  ]);
}
