import { createContext, type ReactNode, use, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { type GenderedKey, translate } from '../../../../i18n';
import { TrivonaView } from '../../../../ui';
import { TutorialToolTip } from '../../../../widgets/tooltips';
import { STEPS, type Tour } from './useTour';

export const TourContext = createContext<Tour | undefined>(undefined);

interface TourStepProps {
  /** Its number in the tour. Without it the tour never stops here. */
  step?: 1 | 2 | 3 | 4 | 5 | 6;
  title: GenderedKey;
  text: GenderedKey;
  placement?: 'top' | 'bottom';
  /** For parts outside the scrolling content: they are always in sight. */
  isFixed?: boolean;
  children: ReactNode;
}

/** Wraps a part of the nutrition tab that the tour points at. */
export function TourStep({ step, title, text, placement, isFixed, children }: TourStepProps) {
  const tour = use(TourContext);
  const part = useRef<View>(null);
  const isShown = step !== undefined && tour?.step === step;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each showing
  useEffect(() => {
    if (isShown && !isFixed) tour.reveal(part.current);
  }, [isShown]);
  const isLast = step === STEPS;
  const go = step === 5 ? tour?.moveToEnd : isLast ? tour?.finish : tour?.moveToNextTooltip;
  return (
    <TutorialToolTip
      isVisible={isShown}
      placement={placement}
      title={translate(title, true)}
      subTitle={translate(text, true)}
      actionText={translate(isLast ? 'tutorial.tooltip.btn.cancel.text' : 'tutorial.tooltip.btn.next.text')}
      currentStep={step}
      steps={STEPS}
      onPress={go}
    >
      <TrivonaView ref={part} collapsable={false}>
        {children}
      </TrivonaView>
    </TutorialToolTip>
  );
}
