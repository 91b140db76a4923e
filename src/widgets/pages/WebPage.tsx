import { useRef } from 'react';
import { WebView } from 'react-native-webview';
import { translate } from '../../i18n';
import { PageNotice } from './PageNotice';

export interface WebPageProps {
  address: string;
  /** Hears of each new address and of each start and end of a load. */
  onChange: (address: string) => void;
  onLoadEnd: () => void;
  /** The page went elsewhere, and the user is back. */
  onDone: () => void;
}

/** A page may lead to pages only: no other app opens because it says so. */
const isPage = ({ url }: { url: string }) => /^(https?|about):/i.test(url);

/** A web page of any site. */
export function WebPage({ address, onChange, onLoadEnd }: WebPageProps) {
  const view = useRef<WebView>(null);
  return (
    <WebView
      ref={view}
      source={{ uri: address }}
      javaScriptEnabled
      domStorageEnabled
      androidLayerType="software"
      // Everything is asked about below; what this list leaves out the system would open.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={isPage}
      onNavigationStateChange={({ url }) => onChange(url ?? '')}
      onLoadEnd={onLoadEnd}
      renderError={() => (
        <PageNotice
          title={translate('page.missing.text')}
          button={translate('navigation.tryAgain', true)}
          onPress={() => view.current?.reload()}
        />
      )}
    />
  );
}
