import { translate } from '../../../../i18n';
import type { ScreenProps } from '../../../../runtime/routes';
import { MissingPage } from '../../../../widgets/pages/MissingPage';

/** A link can ask for the foods to leave out, but not say of which question. */
export const ExcludeFoodScreen = ({ navigation }: ScreenProps<'ExcludeFood'>) => (
  <MissingPage
    navigation={navigation}
    title={translate('nutrition.preferences.text')}
    text={translate('nutrition.preferences.missing', true)}
  />
);
