/*
 * Shows one class on a full page that scrolls under a fixed bar with the action. Cover and back
 * button come from `FastWorkoutsTemplate`, and the timer, the facts and the summary follow as its
 * children. Target groups, tools and questions get a section only if the class has some. The state
 * of the class is read here for the timer and the mark of free classes, and once more within
 * `ClassFooter` for the action. Both handlers go to that footer as they are, since `ClassCard` has
 * already wrapped them to close this page.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getFullDayName } from '../../helpers/weekDays';
import { counted, Dict, translate } from '../../i18n';
import { weekDayOf } from '../../platform/dates';
import { State } from '../../store/state';
import { Accordion, letters, Responsive, Shade, TrivonaText, TrivonaView, typography } from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { IconWithText } from '../../widgets/basics/IconWithText';
import { Separator } from '../../widgets/basics/Separator';
import { WorkoutToolsCarousel } from '../../widgets/inputs/WorkoutToolsCarousel';
import { NO_EQUIPMENT, TOOLS } from '../../widgets/inputs/workoutTools';
import { FastWorkoutsTemplate } from '../../widgets/quickWorkouts';
import type { ClassActions } from './ClassCard';
import { ClassFooter } from './ClassFooter';
import type { PlannedClass } from './schedule';
import { Timer } from './Timer';
import { useClassState } from './useClassState';

const { rh, rw } = Responsive;
const { alignStart } = typography();
const ICON = { width: rw(18), height: rw(18), fill: '#6f6f6f' };

/**
 * `bottom` lies over the page, so `end` adds empty height after the last section. With 'box-none'
 * the bar itself takes no touches, only the views in it do.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  // Half over the cover's lower edge.
  timer: { marginTop: -rh(16), marginBottom: rh(8) },
  content: { gap: rh(16), paddingHorizontal: rw(16) },
  name: { ...letters('Bold', 22, '#383838'), textAlign: 'center' },
  facts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: rw(20) },
  section: { gap: rh(8) },
  heading: { ...letters('Bold', 16, '#383838'), ...alignStart },
  text: { ...letters('Regular', 14, '#666'), ...alignStart },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: rw(8) },
  chip: {
    ...letters('SemiBold', 13, '#666'),
    paddingHorizontal: rw(14),
    paddingVertical: rh(4),
    borderWidth: 1,
    borderColor: '#DFDFDF',
    borderRadius: rw(16),
  },
  end: { height: rh(60) },
  bottom: { position: 'absolute', bottom: 0, start: 0, end: 0, pointerEvents: 'box-none' },
  fade: { height: rh(24) },
  footer: { paddingHorizontal: rw(16), paddingVertical: rh(12), backgroundColor: '#fff' },
});

/**
 * Draws its heading even if there is nothing below it, so the caller has to leave out the whole
 * section when a list is empty.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <TrivonaView style={styles.section}>
    <TrivonaText accessibilityRole="header" style={styles.heading}>
      {title}
    </TrivonaText>
    {children}
  </TrivonaView>
);

/** Only the tools that the app has a picture of. */
function Tools({ tools }: { tools: string[] }) {
  // Goes through `TOOLS` and not through the tools of the class. The result therefore has the
  // order of `TOOLS`, names that aren't in it drop out, and a tool that the class lists twice
  // appears once. The entry for no equipment is dropped even if the class names it.
  const known = TOOLS.map(({ value }) => value).filter(
    (tool) => tool !== NO_EQUIPMENT && tools.includes(tool),
  );
  // The carousel is otherwise an input. Here it is disabled and gets no handler for changes, since
  // it only shows what is needed.
  return (
    <WorkoutToolsCarousel
      exclusionMode
      disabled
      withTitle={false}
      noToolsText={translate('LiveClasses.withouttools')}
      preChoices={known}
    />
  );
}

interface MetaDataPopupProps extends ClassActions {
  item: PlannedClass;
  /**
   * Called by the back button on the cover. The back key is handled by the window in `ClassCard`,
   * which uses the same function.
   */
  hideModal: () => void;
}

/** All about one class, over the whole screen. */
export function MetaDataPopup({ item, hideModal, ...actions }: MetaDataPopupProps) {
  // The upper inset moves the whole page down. The lower one is added to the padding of the footer
  // instead, so that its white background reaches the edge of the screen while the button stays
  // above the system's bar. With an inset of 34, the padding is `rh(12) + 34`.
  const { top, bottom } = useSafeAreaInsets();
  // `status` is needed besides `isLive` for the mark of free classes: it appears only while the
  // status is 'live', and only for users who aren't members. The badge on the card doesn't depend
  // on the status.
  const { status, isLive } = useClassState(item);
  // Each of these lists may be missing. An empty one in its place lets the checks of `length`
  // below leave out the section.
  const targets = item.useful_for ?? [];
  const tools = item.tools ?? [];
  const questions = item.Faqs ?? [];
  // The bar comes after the template, so it is drawn on top of it. Its footer gets no `cardView`,
  // and so has the higher button over the free width. The shade above it runs from transparent to
  // white, so that the texts fade out before they go under the bar.
  return (
    <TrivonaView style={[styles.page, { paddingTop: top }]}>
      <FastWorkoutsTemplate
        didLoadImage
        scrollEnabled
        withTopCorners={false}
        coverImage={item.wall_pic && Dict.Image(item.wall_pic)}
        stickyTitle={item.name}
        isFree={item.isFree && !State.isPremiumUser() && status === 'live'}
        onPressBack={hideModal}
      >
        <TrivonaView style={styles.timer}>
          <Timer inMeta item={item} isLive={isLive} />
        </TrivonaView>
        <TrivonaView style={styles.content}>
          <TrivonaText accessibilityRole="header" style={styles.name}>
            {item.name}
          </TrivonaText>
          <TrivonaView style={styles.facts}>
            <IconWithText
              SVGIcon={SVG.CalendarSVG}
              iconStyle={ICON}
              text={getFullDayName(weekDayOf(item.date))}
            />
            <IconWithText
              SVGIcon={SVG.ClockOutlineSVG}
              iconStyle={ICON}
              text={counted(item.length ?? 0, 'minute')}
            />
            {Boolean(item.type) && (
              <IconWithText SVGIcon={SVG.DumbellOutlineSVG} iconStyle={ICON} text={item.type} />
            )}
          </TrivonaView>
          <Separator />
          <Section title={translate('LiveClasses.MetaData.summary')}>
            <TrivonaText style={styles.text}>{item.description}</TrivonaText>
          </Section>
          {targets.length > 0 && (
            <Section title={translate('LiveClasses.MetaData.target')}>
              <TrivonaView style={styles.chips}>
                {targets.map((target) => (
                  <TrivonaText key={target} style={styles.chip}>
                    {target}
                  </TrivonaText>
                ))}
              </TrivonaView>
            </Section>
          )}
          {tools.length > 0 && (
            <Section title={translate('LiveClasses.MetaData.requiredTools')}>
              <Tools tools={tools} />
            </Section>
          )}
          {questions.length > 0 && (
            <Section title={translate('LiveClasses.MetaData.commonQuestions')}>
              {questions.map(({ id, question, answer }) => (
                <Accordion key={id} title={question} content={answer} />
              ))}
            </Section>
          )}
          <TrivonaView style={styles.end} />
        </TrivonaView>
      </FastWorkoutsTemplate>
      <TrivonaView style={styles.bottom}>
        <Shade colors={['#ffffff00', '#fff']} style={styles.fade} />
        <TrivonaView style={[styles.footer, { paddingBottom: rh(12) + bottom }]}>
          <ClassFooter item={item} {...actions} />
        </TrivonaView>
      </TrivonaView>
    </TrivonaView>
  );
}
