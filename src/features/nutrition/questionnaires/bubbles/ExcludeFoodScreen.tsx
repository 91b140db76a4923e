import { translate } from '../../../../i18n';
import type { ScreenProps } from '../../../../runtime/routes';
import { MissingPage } from '../../../../widgets/pages/MissingPage';

/** Links can open this page, but they don't say which question's foods are meant. */
export const ExcludeFoodScreen = ({ navigation }: ScreenProps<'ExcludeFood'>) => (
  <MissingPage
    navigation={navigation}
    title={translate('nutrition.preferences.text')}
    text={translate('nutrition.preferences.missing', true)}
  />
);
