import { useEffect, useRef } from 'react';
import { translate } from '../../i18n';
import { watchConnection } from '../../platform/network';
import { PageNotice } from '../../widgets/pages/PageNotice';

/** Shown if the code of a screen couldn't be loaded. Tries again by itself once the connection is back. */
export function MissingScreen({ onRetry }: { onRetry: () => void }) {
  const retry = useRef(onRetry);
  retry.current = onRetry;
  useEffect(() => {
    let wasConnected = true;
    return watchConnection((isConnected) => {
      if (isConnected && !wasConnected) retry.current();
      wasConnected = isConnected;
    });
  }, []);
  return (
    <PageNotice
      title={translate('no.internet.connection.popup.title.text')}
      text={translate('internet.not.connected.desc.text', true)}
      button={translate('navigation.tryAgain', true)}
      onPress={onRetry}
    />
  );
}
