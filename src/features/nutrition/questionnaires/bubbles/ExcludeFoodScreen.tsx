import { translate } from '../../../../i18n';
import type { ScreenProps } from '../../../../runtime/routes';
import { Screen } from '../../../../widgets/screen';
import { ExcludeFood } from './ExcludeFood';

const NONE: [] = [];

/** The foods of no question: a link can open them, but not say which. */
export const ExcludeFoodScreen = ({ navigation }: ScreenProps<'ExcludeFood'>) => (
  <Screen navigation={navigation} title={translate('nutrition.preferences.text')}>
    <ExcludeFood choices={NONE} selectedChoices={NONE} onChoose={() => undefined} />
  </Screen>
);
