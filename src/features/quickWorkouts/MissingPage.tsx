import { translate } from '../../i18n';
import { MissingPage as Missing } from '../../widgets/pages/MissingPage';
import type { ScreenNavigation } from '../../widgets/screen/goBack';

/** Shown if the page of a workout was opened without a workout. */
export const MissingPage = ({ navigation }: { navigation: ScreenNavigation }) => (
  <Missing
    navigation={navigation}
    title={translate('quickWorkout.missing.title')}
    text={translate('quickWorkout.missing.text', true)}
  />
);
