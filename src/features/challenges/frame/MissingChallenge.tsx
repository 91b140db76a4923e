import { translate } from '../../../i18n';
import { PageNotice } from '../../../widgets/pages/PageNotice';
import { goBack, type ScreenNavigation } from '../../../widgets/screen/goBack';

/** In place of a page that was opened without its challenge, as links do. */
export const MissingChallenge = ({ navigation }: { navigation: ScreenNavigation }) => (
  <PageNotice
    title={translate('challenge.missing.title')}
    text={translate('challenge.missing.text')}
    button={translate('screen.back')}
    onPress={() => goBack(navigation)}
  />
);
