import { useSelector } from 'react-redux';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { TrivonaView } from '../../../ui';
import { EditButton, HeaderButton } from '../../../widgets/screen';
import type { NutritionProps } from './useNutrition';

interface NutritionHelpProps {
  navigation: NutritionProps['navigation'];
  onHelp: () => void;
}

/** Buttons that start the tour again and open questions and answers. */
export const NutritionHelp = ({ navigation, onHelp }: NutritionHelpProps) => (
  <TrivonaView style={{ flexDirection: 'row' }}>
    <HeaderButton icon="HelpIconSVG" label="Nutrition.help" onPress={onHelp} />
    <HeaderButton
      icon="BookSVG"
      label="Nutrition.faq"
      onPress={() => navigation.navigate('Browser', { url: State.getStartUpProperty('faqurl') ?? '' })}
    />
  </TrivonaView>
);

/** Opens the settings. In Ramadan a dot tells users with a fixed plan that there is another one. */
export function NutritionSettings({ onPress }: { onPress: () => void }) {
  const isSeen = useSelector(({ globalState }: RootState) => globalState.isNutritionIndicatorHidden);
  return (
    <EditButton hasDot={State.isRamadan() && !State.isMealProgramNotFixed() && !isSeen} onPress={onPress} />
  );
}
