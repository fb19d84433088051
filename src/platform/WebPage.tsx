import { WebView } from 'react-native-webview';
type Props = { url?: string; html?: string; onLoad?: () => void };
export const WebPage = ({ url, html, onLoad }: Props) => (
  <WebView
    style={{ flex: 1 }}
    source={url ? { uri: url } : { html: html ?? '' }}
    onLoadEnd={onLoad}
    domStorageEnabled
    javaScriptEnabled
    originWhitelist={['https://*', 'about:*']}
  />
);
