/*
 * Shows the plan's sections in a page sheet over the player, with one exercise marked. The
 * player's state decides whether the sheet is mounted at all, so its hooks and refs start afresh
 * at each opening. While open, it turns the payload into sections and gives each group a function
 * that tells the mark of an exercise. A group gets the scroll function as well, which takes a row
 * and brings it into view.
 */
import { useMemo, useRef } from 'react';
import { type ScrollView, StyleSheet, type View } from 'react-native';
import type { PlanSection } from '../../../api/records';
import { sectionName } from '../../../helpers/plan/sectionName';
import { getSectionsItems } from '../../../helpers/plan/signatures';
import { translate } from '../../../i18n';
import { titleOf } from '../../../store/state/entries';
import {
  COLORS,
  letters,
  PageSheetModal,
  Responsive,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { MODALS_HEADER_TYPES } from '../../../ui/assets/modals';
import { toggleWorkoutsList } from '../frame/ActionBar';
import { usePlayer, usePlayerObject, useStep } from '../PlayerContext';
import { type Mark, WorkoutsGroup } from './WorkoutsGroup';

const { rh, rw } = Responsive;
const text = typography();

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: rw(16), paddingBottom: rh(24) },
  heading: {
    ...letters('Bold', 15, COLORS.text.t500),
    ...text.alignStart,
    paddingVertical: rh(10),
    marginTop: rh(16),
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray.g200,
  },
});

/** All exercises of the day. The current one is marked, or during a rest the next one. */
export function WorkoutsListModal() {
  // A false flag is returned as it is, and React draws nothing for it.
  return usePlayer((state) => state.showWorkoutsListModal) && <Sheet />;
}

/** Marks the current exercise. During a rest it marks the next one, which may be in the next section. */
function useMark(): (sectionId?: number, elementId?: number) => Mark | undefined {
  const sections = usePlayer(({ payload }) => payload.sections);
  const { step, model } = useStep() ?? {};
  // A position past the last section gives undefined instead of an error, which happens for the
  // section after the last one.
  const idOf = (position: number) => sections?.[position]?.element?.id;
  const current = step && idOf(step.section);
  const following = step && idOf(step.section + 1);
  return (sectionId, elementId) => {
    // Without this line an exercise without an id would equal a model without an element, as
    // undefined equals undefined, and would be marked.
    if (elementId === undefined) return undefined;
    // Also taken when there is no step at all. The model is then undefined too, so no id matches
    // and nothing is marked.
    if (!step?.is_rest)
      return elementId === model?.element?.id && sectionId === current ? 'current' : undefined;
    // The section is compared too, because the same exercise may stand in several sections. With
    // step.section 2, a rest looks at positions 2 and 3 and leaves the same exercise at position 5
    // unmarked.
    const isNear = sectionId === current || sectionId === following;
    return elementId === model?.nextModel.element?.id && isNear ? 'next' : undefined;
  };
}

function Sheet() {
  const player = usePlayerObject();
  const payload = usePlayer((state) => state.payload);
  const sections = useMemo(() => getSectionsItems(payload), [payload]);
  const markOf = useMark();
  const scroller = useRef<ScrollView>(null);
  const list = useRef<View>(null);

  // Measures the row against the content view and not the window, so y doesn't depend on how far
  // the list is scrolled. Taking off rh(100) leaves some of the preceding rows in sight.
  const show = (row: View) => {
    if (!list.current) return;
    row.measureLayout(list.current, (_, y) =>
      scroller.current?.scrollTo({ y: y - rh(100), animated: false }),
    );
  };

  return (
    <PageSheetModal
      show
      disabledScrollView
      headerType={MODALS_HEADER_TYPES.SWIPEDOWN}
      title={titleOf(payload)}
      subTitle={translate('Workouts.ShowWorkouts.Modal.title')}
      togglePopup={() => toggleWorkoutsList(player)}
    >
      <TrivonaScrollView ref={scroller} style={styles.list}>
        <TrivonaView ref={list} style={styles.content}>
          {sections.map((section: PlanSection, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a part may have no name, and none ever moves
            <TrivonaView key={place}>
              <TrivonaText accessibilityRole="header" style={styles.heading}>
                {sectionName(section)}
              </TrivonaText>
              {section.items?.map((group, position) => (
                <WorkoutsGroup
                  // biome-ignore lint/suspicious/noArrayIndexKey: groups have no name and never move
                  key={position}
                  group={group}
                  markOf={(elementId) => markOf(section.element?.id, elementId)}
                  onMarkedLayout={show}
                />
              ))}
            </TrivonaView>
          ))}
        </TrivonaView>
      </TrivonaScrollView>
    </PageSheetModal>
  );
}
