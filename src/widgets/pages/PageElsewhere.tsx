import { useEffect, useRef } from 'react';
import { translate } from '../../i18n';
import { watchAppState } from '../../platform/appState';
import { openAddress } from '../../platform/links';
import { services } from '../../runtime/services';
import { PageNotice } from './PageNotice';
import type { WebPageProps } from './WebPage';

/** A page that opens in the browser, which shows whose it is. Back from there, the user is done with it. */
export function PageElsewhere({ address, onLoadEnd, onDone }: WebPageProps) {
  const latest = useRef(onDone);
  latest.current = onDone;
  const open = () => void openAddress(address).catch(services.SentryManager.logError);
  // biome-ignore lint/correctness/useExhaustiveDependencies: opened once for each address
  useEffect(() => {
    open();
    onLoadEnd();
    return watchAppState('', { onReturn: () => latest.current() });
  }, [address]);
  return (
    <PageNotice
      title={translate('page.elsewhere.text')}
      button={translate('page.elsewhere.button')}
      onPress={open}
    />
  );
}
