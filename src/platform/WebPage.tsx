import { WebView } from 'react-native-webview';

export interface WebPageProps {
  url?: string;
  /** Inline HTML, used when there is no `url`. */
  html?: string;
  /** Turn off for untrusted pages. */
  scripts?: boolean;
  onLoad?: () => void;
  /** Called with a link to another app, such as a payment app. */
  onAppLink: (url: string) => void;
}

/** Other schemes only work if the app declares them, because the web view checks `canOpenURL` first. */
const appSchemes = ['upi:', 'tel:', 'mailto:', 'whatsapp:'];

export const WebPage = ({ url, html = '', scripts = true, onLoad, onAppLink }: WebPageProps) => (
  <WebView
    style={{ flex: 1 }}
    source={url ? { uri: url } : { html }}
    onLoadEnd={onLoad}
    domStorageEnabled={scripts}
    javaScriptEnabled={scripts}
    originWhitelist={['https://*', 'http://*', 'about:*', ...appSchemes]}
    onShouldStartLoadWithRequest={request => {
      const isAppLink = appSchemes.some(scheme => request.url.startsWith(scheme));
      if (isAppLink) onAppLink(request.url);
      return !isAppLink;
    }}
  />
);
