/*
 * Shows a recipe as a scrolling sheet: main facts, preparation, then common questions with answers
 * that unfold. Choosing an ingredient in `PreparationInfo` stores its line here and opens
 * `IngredientAlternatives` next to the list. Opening an answer sets a flag, and the following
 * change of the content's size scrolls to the end. As the component is memoised, the screen around
 * it can redraw without redrawing the sheet while `recipe` stays the same object.
 */
import { memo, useCallback, useRef, useState } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { IngredientLine, MealElement } from '../../../../api/records';
import { type TextKey, translate } from '../../../../i18n';
import {
  Accordion,
  COLORS,
  letters,
  putTipAside,
  Responsive,
  roomForTip,
  TrivonaScrollView,
  TrivonaText,
} from '../../../../ui';
import { Separator } from '../../../../widgets/basics';
import { CONTROLS_HEIGHT } from './FloatingControls';
import { IngredientAlternatives } from './IngredientAlternatives';
import { MealMainInfo } from './MealMainInfo';
import { PreparationInfo } from './PreparationInfo';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    top: '20%',
    bottom: 0,
    start: 0,
    end: 0,
    borderTopStartRadius: rw(24),
    borderTopEndRadius: rw(24),
    backgroundColor: 'white',
  },
  content: { gap: rh(16), paddingTop: rh(20), paddingHorizontal: rw(16) },
  heading: { ...letters('Bold', 17, COLORS.text.t900), textAlign: 'left' },
});

/**
 * Shown in this order. The question is also the React key, so it may occur only once.
 */
const MEAL_DETAILS_FAQ: readonly [question: TextKey, answer: TextKey][] = [
  ['Nutrition.faq.question1', 'Nutrition.faq.answer1'],
  ['Nutrition.faq.question2', 'Nutrition.faq.answer2'],
  ['Nutrition.faq.question3', 'Nutrition.faq.answer3'],
  ['Nutrition.faq.question4', 'Nutrition.faq.answer4'],
];

/** The recipe, on a sheet over the lower part of its picture. */
export const BottomContent = memo(({ recipe }: { recipe: MealElement }) => {
  const { bottom } = useSafeAreaInsets();
  const scroll = useRef<ScrollView>(null);
  /** An answer was opened. The list scrolls to it as soon as the content has grown. */
  const isOpening = useRef(false);
  // Undefined until an ingredient is first chosen, and until then the popup isn't mounted. Closing
  // changes just `isSwapping`, so the popup keeps its line and has something to show while it goes
  // away.
  const [line, setLine] = useState<IngredientLine>();
  const [isSwapping, setSwapping] = useState(false);
  // State setters keep their identity, so the empty dependency list suffices and the children get
  // the same function on each render.
  const openAlternatives = useCallback((chosen: IngredientLine) => {
    setLine(chosen);
    setSwapping(true);
  }, []);
  // Runs whenever the content changes its size, which includes the first layout and the closing of
  // an answer. The flag lets just an opening scroll, and resetting it keeps later changes from
  // moving the list under the reader.
  const showAnswer = () => {
    if (isOpening.current) scroll.current?.scrollToEnd();
    isOpening.current = false;
  };
  return (
    <>
      <TrivonaScrollView
        ref={scroll}
        style={styles.sheet}
        contentContainerStyle={[styles.content, { paddingBottom: roomForTip(CONTROLS_HEIGHT) + bottom }]}
        onContentSizeChange={showAnswer}
        onScroll={putTipAside}
      >
        <MealMainInfo recipe={recipe} />
        <PreparationInfo preparation={recipe.recipe} openAlternatives={openAlternatives} />
        <Separator />
        <TrivonaText accessibilityRole="header" style={styles.heading}>
          {translate('Nutrition.faq.title')}
        </TrivonaText>
        {MEAL_DETAILS_FAQ.map(([question, answer]) => (
          <Accordion
            key={question}
            title={translate(question)}
            content={translate(answer)}
            onToggle={(wasOpen) => {
              // The argument is the state before the press: false means that the answer opens now,
              // so the flag becomes true. A ref is enough because nothing drawn depends on it.
              isOpening.current = !wasOpen;
            }}
          />
        ))}
      </TrivonaScrollView>
      {line && <IngredientAlternatives show={isSwapping} line={line} onClose={() => setSwapping(false)} />}
    </>
  );
});
