type Props = { url?: string; html?: string; onLoad?: () => void };
export const WebPage = ({ url, html, onLoad }: Props) => (
  <iframe
    title="page"
    src={url}
    srcDoc={url ? undefined : html}
    onLoad={onLoad}
    sandbox="allow-scripts allow-forms allow-popups"
    style={{ flex: 1, border: 0, width: '100%', height: '100%' }}
  />
);
