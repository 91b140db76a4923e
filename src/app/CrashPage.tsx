import { translate } from '../i18n';
import { PageNotice } from '../widgets/pages/PageNotice';
import { WaitingScreen } from './navigation/WaitingScreen';

/** Shown after an error that no screen has handled. In a browser its texts may still be loading. */
export const CrashPage = ({ onRetry }: { onRetry: () => void }) =>
  translate('crash.title') ? (
    <PageNotice
      title={translate('crash.title')}
      text={translate('crash.text', true)}
      button={translate('crash.button', true)}
      onPress={onRetry}
    />
  ) : (
    <WaitingScreen />
  );
