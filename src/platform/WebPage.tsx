import { WebView } from 'react-native-webview';

import { appSchemes } from '@/constants/links';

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

export const WebPage = ({ url, html = '', scripts = true, onLoad, onAppLink }: WebPageProps) => (
  <WebView
    style={{ flex: 1 }}
    source={url ? { uri: url } : { html }}
    onLoadEnd={onLoad}
    domStorageEnabled={scripts}
    javaScriptEnabled={scripts}
    // A scheme that isn't listed only works if the app declares it: the web view checks `canOpenURL` first.
    originWhitelist={['https://*', 'http://*', 'about:*', ...appSchemes]}
    onShouldStartLoadWithRequest={request => {
      const isAppLink = appSchemes.some(scheme => request.url.startsWith(scheme));
      if (isAppLink) onAppLink(request.url);
      return !isAppLink;
    }}
  />
);
