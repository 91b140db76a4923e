import { useRef, useState } from 'react';
import { WebView } from 'react-native-webview';
import { placeOf } from '../../api/serviceAddress';
import { translate } from '../../i18n';
import { openAddress } from '../../platform/links';
import { services } from '../../runtime/services';
import { PageElsewhere } from './PageElsewhere';
import { PageNotice } from './PageNotice';

export interface WebPageProps {
  address: string;
  /** The app waits for the page's answer, and the way there may lead over others' pages, such as a bank's. */
  isAwaited?: boolean;
  /** Hears of each new address and of each start and end of a load. */
  onChange: (address: string) => void;
  onLoadEnd: () => void;
  /** The page went elsewhere, and the user is back. */
  onDone: () => void;
}

/** A web page: the app's own in a frame, where it stays whatever its links say; any other in the phone's browser. */
export function WebPage(props: WebPageProps) {
  const { isAwaited, onChange, onLoadEnd } = props;
  const view = useRef<WebView>(null);
  const hasLoaded = useRef(false);
  const [address, setAddress] = useState(props.address);

  const belongsElsewhere = (url: string) => !isAwaited && placeOf(url) === 'browser';

  /** A page may lead to pages only: no other app opens because it says so. */
  const follow = ({ url, isTopFrame }: { url: string; isTopFrame: boolean }): boolean => {
    if (!isTopFrame || !belongsElsewhere(url)) return Boolean(placeOf(url)) || /^about:/i.test(url);
    // One that only leads on has nothing to come back to.
    if (hasLoaded.current) openAddress(url).catch(services.SentryManager.logError);
    else setAddress(url);
    return false;
  };

  if (belongsElsewhere(address)) return <PageElsewhere {...props} address={address} />;
  return (
    <WebView
      ref={view}
      source={{ uri: address }}
      javaScriptEnabled
      domStorageEnabled
      androidLayerType="software"
      // Everything is asked about below; what this list leaves out the system would open.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={follow}
      // There is one window. A script for an address would run in this page, whichever frame it came from.
      onOpenWindow={({ nativeEvent: { targetUrl } }) => {
        if (placeOf(targetUrl))
          view.current?.injectJavaScript(`location.href = ${JSON.stringify(targetUrl)}`);
      }}
      onNavigationStateChange={({ url = '' }) => {
        // Android doesn't ask about forms that are sent, nor wait long for an answer.
        if (belongsElsewhere(url)) setAddress(url);
        else onChange(url);
      }}
      onLoadEnd={() => {
        hasLoaded.current = true;
        onLoadEnd();
      }}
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
