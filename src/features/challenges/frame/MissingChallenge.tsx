import { translate } from '../../../i18n';
import { MissingPage } from '../../../widgets/pages/MissingPage';
import type { ScreenNavigation } from '../../../widgets/screen/goBack';

/** Shown by pages that were opened without their challenge, which happens with links. */
export const MissingChallenge = ({ navigation }: { navigation: ScreenNavigation }) => (
  <MissingPage
    navigation={navigation}
    title={translate('challenge.missing.title')}
    text={translate('challenge.missing.text')}
  />
);
