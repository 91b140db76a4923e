import { translate } from '../../i18n';
import type { ScreenProps } from '../../runtime/routes';
import { PageNotice } from '../../widgets/pages/PageNotice';
import { goBack } from '../../widgets/screen/goBack';

/** In place of a page that the app doesn't have yet. */
export const ComingPage = ({ navigation }: ScreenProps<'ComingPage'>) => (
  <PageNotice
    title={translate('navigation.coming.title')}
    text={translate('navigation.coming.text', true)}
    button={translate('screen.back')}
    onPress={() => goBack(navigation)}
  />
);
