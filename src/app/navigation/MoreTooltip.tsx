import type { ReactNode } from 'react';
import { translate } from '../../i18n';
import { windowSize } from '../../platform/window';
import { store } from '../../store';
import { updateUserInfo } from '../../store/actions';
import { setIsWorkoutOnBoardingDismissedTooltipHidden } from '../../store/globalActions';
import { NewResponsive } from '../../ui';
import { OnBoardingTooltip } from '../../widgets/tooltips';
import { useTooltipsSelector } from '../../widgets/useTooltipsSelector';

const { rw } = NewResponsive;

/** Points at the last tab. */
const arrow = { start: windowSize().width - rw(48) - rw(14) };

/** The flag hides it here at once, the profile on the user's other devices. */
function close(): void {
  void store.dispatch(updateUserInfo({ isWorkoutOnBoardingDismissedTooltipHidden: true }));
  store.dispatch(setIsWorkoutOnBoardingDismissedTooltipHidden(true));
}

/** Shown once, on the home tab, to users who have left the workout tour: the More tab is where they find it again. */
export function MoreTooltip({ isHome, children }: { isHome: boolean; children: ReactNode }) {
  const tours = useTooltipsSelector();
  return (
    <OnBoardingTooltip
      isVisible={
        !tours.isNutritionTooltipHidden &&
        tours.isWorkoutTooltipsDismissed &&
        !tours.isWorkoutOnBoardingDismissedTooltipHidden &&
        isHome
      }
      text={translate('tabs.more.tooltip.text', true)}
      buttonText={translate('got.it.text')}
      withCloseBtn={false}
      closeOnContentInteraction
      closeOnBackgroundInteraction
      arrowStyle={arrow}
      onActionBtnPress={close}
      onClose={close}
    >
      {children}
    </OnBoardingTooltip>
  );
}
