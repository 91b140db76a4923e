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
  /**
   * The app waits for an answer from the page. Other sites on the way to it, such as a bank's, open in the frame too.
   */
  isAwaited?: boolean;
  /** Called for each new address, and at each start and end of a load. */
  onChange: (address: string) => void;
  onLoadEnd: () => void;
  /** Called when the user comes back from a page that has opened in the browser. */
  onDone: () => void;
}

/**
 * Shows a web page: the app's own in a frame, any other in the phone's browser, also if a link in the frame leads
 * there.
 */
export function WebPage(props: WebPageProps) {
  const { isAwaited, onChange, onLoadEnd } = props;
  const view = useRef<WebView>(null);
  const hasLoaded = useRef(false);
  const [address, setAddress] = useState(props.address);

  const belongsElsewhere = (url: string) => !isAwaited && placeOf(url) === 'browser';

  /** A page may only open web pages, never another app. */
  const follow = ({ url, isTopFrame }: { url: string; isTopFrame: boolean }): boolean => {
    if (!isTopFrame || !belongsElsewhere(url)) return Boolean(placeOf(url)) || /^about:/i.test(url);
    // If nothing has loaded yet, this is a redirect, and there is no page to return to.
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
      // `follow` decides about every address: the system would open those that aren't listed here.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={follow}
      // Links to a new window open in this one. A script as address would run in this page, whichever frame it came
      // from.
      onOpenWindow={({ nativeEvent: { targetUrl } }) => {
        if (placeOf(targetUrl))
          view.current?.injectJavaScript(`location.href = ${JSON.stringify(targetUrl)}`);
      }}
      onNavigationStateChange={({ url = '' }) => {
        // Android doesn't call `follow` for submitted forms, and doesn't wait long for its answer.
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
