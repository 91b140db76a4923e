/*
 * Builds the settings page around the one object that `useNutritionSettings` returns: its draft
 * goes down to the rows, and their changes come back through `change`. The save button calls
 * `save`, and the popup 'confirm' then leads to `onSaveChoices`, for now or for next week. Any
 * other popup only tells what is still to be answered. While the draft has no questions, a page
 * that loads them takes the place of the settings.
 */
import { StyleSheet } from 'react-native';
import type { NutritionQuestion } from '../../../../api/records';
import { translate } from '../../../../i18n';
import type { ScreenProps } from '../../../../runtime/routes';
import { Responsive, TrivonaView } from '../../../../ui';
import { InformartionCard } from '../../../../widgets/basics';
import { ConfirmationPopup } from '../../../../widgets/popups';
import { Screen } from '../../../../widgets/screen';
import { SettingsPage, SettingsSection } from '../../../../widgets/settings';
import { MissingQuestions } from '../MissingQuestions';
import { takesMany } from '../rules';
import { ChangeNutritionPlanBanner } from './ChangeNutritionPlanBanner';
import { ChoiceRow } from './ChoiceRow';
import { FoodsRow } from './FoodsRow';
import { NutritionSettingsChangeModal } from './NutritionSettingsChangeModal';
import { PlanRows } from './PlanRows';
import { type NutritionSettings, useNutritionSettings } from './useNutritionSettings';
import { useWayToMealsCount } from './useWayToMealsCount';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({ tips: { marginTop: rh(24), marginHorizontal: rw(16) } });

const TIPS = [
  'Nutrition.Settings.tips.tip1',
  'Nutrition.Settings.tips.tip2',
  'Nutrition.Settings.tips.tip3',
] as const;

/** Splits the questions after the first one about foods. */
function partQuestions(questions: readonly NutritionQuestion[]) {
  // With the first foods question at index 1 of seven, `place` is 2 and the parts hold two and
  // five. If there is none, -1 becomes 0 and all questions go to the second part.
  const place = questions.findIndex(takesMany) + 1;
  return [questions.slice(0, place), questions.slice(place)];
}

/**
 * Also rendered with no popup set, when it falls through to the warning. `showPopup` decides
 * whether that is seen.
 */
function PopupContent({ popup, closePopup, onSaveChoices, draft }: NutritionSettings) {
  if (popup === 'confirm')
    return (
      <NutritionSettingsChangeModal
        onSaveChangesForNow={() => onSaveChoices()}
        onSaveChangesForNextWeek={() => onSaveChoices(true)}
        onCloseBtnPress={closePopup}
      />
    );
  return (
    <ConfirmationPopup
      isGenderTranslate
      hideSubTitle
      showNegative={false}
      emoji={'\u26A0\uFE0F'}
      title={draft.mealProgram === 'fixed' ? 'ingredients.popup.title' : 'diverse.meal.selection.warning'}
      positiveText="ingredients.popup.btn.text"
      onPositive={closePopup}
    />
  );
}

/** The settings of the meal plan. */
export function QuestionsListSystem(props: ScreenProps<'QuestionsListSystem'>) {
  const settings = useNutritionSettings(props);
  const { draft, change, popup } = settings;
  // Called before the early return below, so that the order of hooks stays the same once the
  // questions are there.
  const way = useWayToMealsCount(Boolean(props.route.params?.scrollToSection));
  // The questions are part of the draft, so after loading them the draft has to be started again
  // through `restart`.
  if (!draft.questions.length)
    return (
      <Screen
        navigation={props.navigation}
        title={translate('nutrition.settings.header.title')}
        useScrollView={false}
      >
        <MissingQuestions onLoaded={settings.restart} />
      </Screen>
    );

  // Under a fixed plan a question with one answer gives false, which React renders as nothing.
  const row = (question: NutritionQuestion) =>
    takesMany(question) ? (
      <FoodsRow key={question.q_id} question={question} draft={draft} change={change} />
    ) : (
      draft.mealProgram === 'diverse' && (
        <ChoiceRow
          key={question.q_id}
          question={question}
          draft={draft}
          change={change}
          {...way.rowProps(question)}
        />
      )
    );
  const isFixed = draft.mealProgram === 'fixed';
  // A fixed plan keeps its questions together in the second section, which leaves the banner and
  // the plan rows in the first. A diverse plan shows its questions up to the first one about foods
  // next to the plan rows.
  const [first, others] = isFixed ? [[], draft.questions] : partQuestions(draft.questions);
  return (
    <SettingsPage
      navigation={props.navigation}
      scrollRef={way.scrollRef}
      title={translate('nutrition.settings.header.title')}
      headline={translate('NutritionSettings.topView.title', true)}
      explanation={translate('NutritionSettings.topView.subtitle', true)}
      saveText={translate('NutritionSettings.saveBtn.title')}
      messageText={translate('Profile.NS.successAlert')}
      popup={{
        showPopup: Boolean(popup),
        togglePopup: settings.closePopup,
        content: <PopupContent {...settings} />,
      }}
      isBusy={settings.isSaving}
      canSave={settings.canSave}
      onSave={settings.save}
      success={settings.isSaved}
      onSuccessFinish={settings.endBanner}
    >
      <SettingsSection title={translate('nutrition.settings.text')}>
        <ChangeNutritionPlanBanner screenName="NutritionSettings" />
        <PlanRows draft={draft} change={change} />
        {first.map(row)}
      </SettingsSection>
      {others.length > 0 && (
        <SettingsSection title={translate('nutrition.preferences.text')}>{others.map(row)}</SettingsSection>
      )}
      <TrivonaView style={styles.tips}>
        <InformartionCard
          title={translate('Nutrition.Settings.tips.title')}
          informationItems={TIPS.map((tip) => translate(tip))}
        />
      </TrivonaView>
    </SettingsPage>
  );
}
