import type { WebPageProps } from './WebPage';

export type { WebPageProps };

/** A same-origin page is sandboxed into an opaque origin, or it could read the app's storage. */
function originFor(url = '') {
  try {
    return new URL(url).origin === window.location.origin ? '' : 'allow-same-origin';
  } catch {
    return '';
  }
}

export const WebPage = ({ url, html, scripts = true, onLoad }: WebPageProps) => (
  <iframe
    title="Web page"
    src={url}
    srcDoc={url ? undefined : html}
    onLoad={onLoad}
    sandbox={scripts ? `allow-scripts allow-forms allow-popups ${originFor(url)}` : ''}
    style={{ flex: 1, border: 0, width: '100%', height: '100%' }}
  />
);
