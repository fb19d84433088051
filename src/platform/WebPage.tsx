import { WebView } from 'react-native-webview';

export interface WebPageProps {
  url?: string;
  /** Inline HTML, used when there is no `url`. */
  html?: string;
  /** Turn off for untrusted pages. */
  scripts?: boolean;
  onLoad?: () => void;
}

export const WebPage = ({ url, html = '', scripts = true, onLoad }: WebPageProps) => (
  <WebView
    style={{ flex: 1 }}
    source={url ? { uri: url } : { html }}
    onLoadEnd={onLoad}
    domStorageEnabled={scripts}
    javaScriptEnabled={scripts}
    originWhitelist={['https://*', 'http://*', 'about:*']}
  />
);
