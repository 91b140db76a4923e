import { useEffect, useRef } from 'react';
import { translate } from '../../i18n';
import { watchAppState } from '../../platform/appState';
import { openAddress } from '../../platform/links';
import { services } from '../../runtime/services';
import { PageNotice } from './PageNotice';
import type { WebPageProps } from './WebPage';

/**
 * Opens a page in the phone's browser, which shows whose page it is. When the user comes back, the page counts as done.
 */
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
