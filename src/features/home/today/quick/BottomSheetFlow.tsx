/*
 * Draws one stage of a flow at a time in a popup: the question, its answers and, where there is a
 * stage to return to, a back button. The state of the flow is in useFlow; a press goes to its next
 * or back, and the new stage and path come back for the next render. The caller learns of the
 * progress through the callbacks and can put its own content above and below.
 */
import { type ReactNode, use } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../../i18n';
import {
  COLORS,
  letters,
  PopupContainer,
  Responsive,
  ThemeContext,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../../ui';
import { SVG } from '../../../../ui/assets/SVG';
import { useSecondTap } from '../../../../ui/windows/useSecondTap';
import { DirectionUI } from './DirectionUI';
import { checkpointOf, type FlowDirection, type FlowStage } from './flow';
import { type FlowDecision, useFlow } from './useFlow';

const { rh, rw } = Responsive;
const BACK = rw(40);

const styles = StyleSheet.create({
  content: { paddingHorizontal: rw(16), paddingTop: rh(24), paddingBottom: rh(24), gap: rh(12) },
  back: {
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    width: BACK,
    height: BACK,
    borderRadius: BACK / 2,
    backgroundColor: COLORS.gray.g50,
  },
  title: { ...letters('Bold', 20, COLORS.text.t900), textAlign: 'center' },
  subTitle: { ...letters('Regular', 14, COLORS.text.t500), marginTop: rh(4), textAlign: 'center' },
  answers: { marginTop: rh(4), gap: rh(10) },
});

interface BottomSheetFlowProps {
  /** The stages; the first one opens. */
  story: readonly FlowStage[];
  /**
   * While this is false OpenFlow isn't mounted, so the state of its hooks is gone when the sheet
   * closes.
   */
  visible?: boolean;
  /** Closes the sheet. */
  toggle: () => void;
  /**
   * Also called for the first stage when the flow opens, and again when the user goes back.
   */
  onStageChange?: (stage: FlowStage) => void;
  /**
   * Called only for answers without a destination; one that leads on is told through onStageChange
   * instead.
   */
  onAction?: (direction: FlowDirection) => void;
  /**
   * Gets the whole list rather than the change. It includes answers from stages that the user has
   * gone back from.
   */
  onDecisionsChange?: (decisions: FlowDecision[]) => void;
  Header?: ReactNode;
  /** Shown below the answers. */
  ExtraContent?: ReactNode;
}

function OpenFlow(props: BottomSheetFlowProps) {
  const { story, toggle } = props;
  const { common } = use(ThemeContext);
  const [stage, next, back, path] = useFlow(
    story,
    props.onAction,
    props.onStageChange,
    props.onDecisionsChange,
  );
  // Otherwise a double tap would also answer the next question.
  const isSecondTap = useSecondTap(stage);
  // The checkpoint of this stage tells both where it was reached from and what was answered on it.
  // After going from A to B by answer x and back, A still has x as its takenDirection, so x is
  // shown as selected.
  const { source, takenDirection } = checkpointOf(path, stage) ?? {};
  // A stage such as FlowEnd has an empty text, which must not reach translate as a key.
  const question = stage.text && translate(stage.text, true);
  // The key of an answer includes the stage id, so answers with the same id on two stages are
  // separate elements. In onPress a second tap ends the expression before next or back is called.
  return (
    <PopupContainer
      show
      withCorner
      maxHeight="80%"
      label={question}
      // The back key never goes back a stage. It closes the sheet, except on the first stage.
      closeOnHardwareback={source !== undefined}
      togglePopup={toggle}
      contentContainerStyle={styles.content}
    >
      {props.Header}
      {source && (
        <TrivonaPressable
          role="button"
          aria-label={translate('screen.back')}
          hitSlop={8}
          style={styles.back}
          onPress={() => isSecondTap() || back()}
        >
          <SVG.BackArrow width={rw(20)} height={rw(20)} fill={COLORS.text.t900} style={common.reverse} />
        </TrivonaPressable>
      )}
      <TrivonaView>
        <TrivonaText accessibilityRole="header" style={styles.title}>
          {question}
        </TrivonaText>
        {stage.subText && <TrivonaText style={styles.subTitle}>{translate(stage.subText, true)}</TrivonaText>}
      </TrivonaView>
      <TrivonaView style={styles.answers}>
        {stage.directions.map((direction) => (
          <DirectionUI
            key={`${stage.id} ${direction.id}`}
            direction={direction}
            isSelected={direction.id === takenDirection?.id}
            onPress={() => isSecondTap() || next(direction)}
          />
        ))}
      </TrivonaView>
      {props.ExtraContent}
    </PopupContainer>
  );
}

/** Asks the questions of a story in a sheet at the bottom. Each time it opens, it starts over. */
export const BottomSheetFlow = ({ visible = true, ...flow }: BottomSheetFlowProps) =>
  visible && <OpenFlow {...flow} />;
