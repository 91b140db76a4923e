/*
 * Runs the questions around repeating a day's meals and stores the answer. The heading's buttons
 * open a flow: `select` leads to `confirm` and then to `repeatDay`, while `cancel` leads straight
 * to `endRepeat`. At most one question is open, because one state value holds the step. After a
 * change a banner reports it, and it has its own state, so it outlives the flow.
 */
import { useState } from 'react';
import { translate } from '../../../../i18n';
import { services } from '../../../../runtime/services';
import { PopupContainer } from '../../../../ui';
import { AlertBanner } from '../../../../widgets/popups';
import { endRepeat, repeatDay } from './copies';
import { RepeatMealCancel } from './RepeatMealCancel';
import { RepeatMealDaysConfirmation } from './RepeatMealDaysConfirmation';
import { RepeatMealDaysSelection } from './RepeatMealDaysSelection';

const SHOWN_MS = 3000;

/**
 * `as const` keeps the exact strings as types, instead of widening them to `string`.
 */
const BANNERS = {
  repeated: {
    title: 'Nutrition.RepeatMeals.done',
    description: 'Nutrition.RepeatMeals.done.desc',
    icon: 'CheckCircleWhiteSvg',
  },
  cancelled: {
    title: 'Nutrition.RepeatMeals.cancel.title',
    description: 'Nutrition.RepeatMeals.cancel.desc',
    icon: 'CloseCircle',
  },
} as const;

interface Flow {
  step: 'select' | 'confirm' | 'cancel';
  /** The day whose meals are repeated or restored. */
  day: number;
  /**
   * Filled only in the step `confirm`; the other steps leave it empty.
   */
  days: number[];
}

/** Repeats a day's meals on later days, or ends that. The caller has to render `popups`. */
export function useRepeat(day: number, isNextWeek: boolean) {
  // Undefined while no question is open.
  const [flow, setFlow] = useState<Flow>();
  const [banner, showBanner] = useState<keyof typeof BANNERS>();
  // When the app returns from the background, it switches to today. Questions about another day are hidden then.
  const step = flow?.day === day ? flow.step : undefined;
  // The confirmation gets this list even while it is hidden, so it must be an array without a flow
  // too.
  const days = flow?.days ?? [];
  // Stores the current day with the step, which is what the check above compares.
  const go = (next: Flow['step'], chosen: number[] = []) => setFlow({ step: next, day, days: chosen });
  const close = () => setFlow(undefined);

  // `days` is still the chosen list after `close()`, because the state changes only with the next
  // render. For day 2 and the choice [4, 5], `repeatDay` stores [null, null, null, 2, 2, null,
  // null].
  const repeat = () => {
    services.FacebookManager.event('VerifiedMealsPaste');
    close();
    repeatDay(day, days, isNextWeek);
    showBanner('repeated');
  };
  // Clears the entry of this day alone. If day 4 is restored in the list above, day 5 goes on
  // showing the meals of day 2.
  const cancel = () => {
    services.FacebookManager.event('VerifiedPasteundo');
    close();
    endRepeat(day, isNextWeek);
    showBanner('cancelled');
  };
  // Undefined without a banner, and then none is rendered. The banner's key differs for the two
  // kinds, so a change from one to the other mounts a new banner.
  const words = banner && BANNERS[banner];

  const popups = (
    <>
      <PopupContainer
        show={step === 'select'}
        title={translate('Nutrition.RepeatMeals.headerTitle1')}
        subTitle={translate('Nutrition.RepeatMeals.headerSubTitle1')}
        togglePopup={close}
      >
        <RepeatMealDaysSelection
          day={day}
          nextWeek={isNextWeek}
          onPressSave={(chosen) => go('confirm', chosen)}
        />
      </PopupContainer>
      <PopupContainer
        withCorner
        show={step === 'confirm'}
        label={translate('Nutrition.RepeatMeals.headerTitle1')}
        togglePopup={close}
      >
        <RepeatMealDaysConfirmation
          dayToRepeat={day}
          daysToBeRepeated={days}
          onPressYes={repeat}
          onPressNo={close}
        />
      </PopupContainer>
      <PopupContainer
        withCorner
        show={step === 'cancel'}
        label={translate('Nutrition.RepeatMeals.cancelRepeatDay')}
        togglePopup={close}
      >
        <RepeatMealCancel onPressYes={cancel} onPressNo={close} />
      </PopupContainer>
      {words && (
        <AlertBanner
          key={banner}
          title={translate(words.title)}
          description={translate(words.description)}
          icon={words.icon}
          showTime={SHOWN_MS}
          onFinish={() => showBanner(undefined)}
        />
      )}
    </>
  );
  return { onPressCopy: () => go('select'), onPressRemoveCopy: () => go('cancel'), popups };
}
