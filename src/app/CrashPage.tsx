import { translate } from '../i18n';
import { PageNotice } from '../widgets/pages/PageNotice';
import { WaitingScreen } from './navigation/WaitingScreen';

/** After an error that no screen could handle. In a browser its texts may be on their way still. */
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
