import { translate } from '../../../i18n';
import { MissingPage } from '../../../widgets/pages/MissingPage';
import type { ScreenNavigation } from '../../../widgets/screen/goBack';

/** In place of a page that was opened without its challenge, as links do. */
export const MissingChallenge = ({ navigation }: { navigation: ScreenNavigation }) => (
  <MissingPage
    navigation={navigation}
    title={translate('challenge.missing.title')}
    text={translate('challenge.missing.text')}
  />
);
