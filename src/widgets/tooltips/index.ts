export { BubbleTip } from './BubbleTip';
export { ComponentPointer } from './ComponentPointer';
export { FloatingToolTip, type FloatingToolTipProps } from './FloatingToolTip';
export { InfoTooltip, type InfoTooltipProps } from './InfoTooltip';
export { OnBoardingTooltip, type OnBoardingTooltipProps } from './OnBoardingTooltip';
export { TutorialToolTip, type TutorialToolTipProps } from './TutorialToolTip';
export { useHasBubble } from './useBubbleTurn';
export { WalkThroughToolTip, type WalkThroughToolTipProps } from './WalkThroughToolTip';
