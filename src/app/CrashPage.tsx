import { translate } from '../i18n';
import { PageNotice } from '../widgets/pages/PageNotice';

/** After an error that no screen could handle. */
export const CrashPage = ({ onRetry }: { onRetry: () => void }) => (
  <PageNotice
    title={translate('crash.title')}
    text={translate('crash.text', true)}
    button={translate('crash.button', true)}
    onPress={onRetry}
  />
);
