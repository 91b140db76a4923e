/*
 * Puts the ingredients and the steps of a recipe behind tabs and draws the chosen one. The tab
 * list is built anew at each render from what the recipe has, while the state keeps the name of
 * the chosen tab. Presses on an ingredient's alternatives go straight to the caller.
 */
import { memo, useState } from 'react';
import type { IngredientLine, MealElement } from '../../../../api/records';
import { translate } from '../../../../i18n';
import { TrivonaView } from '../../../../ui';
import { TabsHeader } from '../../../../widgets/basics';
import { Ingredients } from './Ingredients';
import { Steps } from './Steps';

interface PreparationInfoProps {
  preparation: MealElement['recipe'];
  openAlternatives: (line: IngredientLine) => void;
}

export const PreparationInfo = memo(({ preparation, openAlternatives }: PreparationInfoProps) => {
  const [tab, setTab] = useState<'ingredients' | 'steps'>('ingredients');
  // The service may send null for either list, which counts as empty.
  const ingredients = preparation?.ing ?? [];
  const steps = preparation?.steps ?? [];
  const tabs = [
    ...(ingredients.length
      ? [{ name: 'ingredients' as const, screenName: translate('Nutrition.MealDetails.tabs.components') }]
      : []),
    ...(steps.length
      ? [
          {
            name: 'steps' as const,
            screenName: translate('Nutrition.MealDetails.tabs.howToPrepare'),
            eventName: 'howtoprepmeals' as const,
          },
        ]
      : []),
  ];
  // Must stay below `useState`, since hooks have to run in every render.
  if (!tabs.length) return null;
  return (
    <TrivonaView>
      <TabsHeader
        TABS={tabs}
        selectedTab={tabs.findIndex(({ name }) => name === tab)}
        setSelectedTab={(place) => setTab(tabs[place].name)}
      />
      {tab === 'ingredients' ? (
        <Ingredients lines={ingredients} openAlternatives={openAlternatives} />
      ) : (
        <Steps steps={steps} />
      )}
    </TrivonaView>
  );
});
