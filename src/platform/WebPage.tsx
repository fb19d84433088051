import { WebView } from 'react-native-webview';

export interface WebPageProps {
  url?: string;
  /** A page of one's own, in place of an address. */
  html?: string;
  /** Off for pages that were written by others. */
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
