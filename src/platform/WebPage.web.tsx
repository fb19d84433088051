import type { WebPageProps } from './WebPage';

/** Without an origin of its own the page can't reach what the app has stored. */
export const WebPage = ({ url, html, scripts = true, onLoad }: WebPageProps) => (
  <iframe
    title="Web page"
    src={url}
    srcDoc={url ? undefined : html}
    onLoad={onLoad}
    sandbox={scripts ? 'allow-scripts allow-forms allow-popups' : ''}
    style={{ flex: 1, border: 0, width: '100%', height: '100%' }}
  />
);
