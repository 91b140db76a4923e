import { translate } from '../../i18n';
import { MissingPage as Missing } from '../../widgets/pages/MissingPage';
import type { ScreenNavigation } from '../../widgets/screen/goBack';

/** In place of a workout's page that was opened without one. */
export const MissingPage = ({ navigation }: { navigation: ScreenNavigation }) => (
  <Missing
    navigation={navigation}
    title={translate('quickWorkout.missing.title')}
    text={translate('quickWorkout.missing.text', true)}
  />
);
