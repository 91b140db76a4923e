import { translate } from '../../i18n';
import { PageNotice } from '../../widgets/pages/PageNotice';
import { goBack, type ScreenNavigation } from '../../widgets/screen/goBack';

/** In place of a page that was opened without what it shows, as links do. */
export const MissingPage = ({ navigation }: { navigation: ScreenNavigation }) => (
  <PageNotice
    title={translate('quickWorkout.missing.title')}
    text={translate('quickWorkout.missing.text', true)}
    button={translate('screen.back')}
    onPress={() => goBack(navigation)}
  />
);
