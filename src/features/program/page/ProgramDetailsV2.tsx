/*
 * Lays out a scrolling page that presents a program, from its name and goals down to stories of
 * other users and questions. The sections get no program from here, and the ones shown in this
 * folder read the store themselves, so this component only fixes their order. The `fromTooltip`
 * route param switches the page into a step on the way to the workouts, with a fixed button at the
 * bottom.
 */
import { StyleSheet } from 'react-native';
import { getParam } from '../../../helpers/routeParams';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { State } from '../../../store';
import { COLORS, Responsive, TrivonaTouchableOpacity, TrivonaView } from '../../../ui';
import { Screen } from '../../../widgets/screen';
import { CommonFAQs } from '../overview/CommonFAQs';
import { ProgramAfterBeforePhotos } from '../stories/ProgramAfterBeforePhotos';
import { ProgramTestimonials } from '../stories/ProgramTestimonials';
import { PlanHelpsTo } from './PlanHelpsTo';
import { ProgramPageInfo } from './ProgramPageInfo';
import { ProgramPhases } from './ProgramPhases';
import { WhyProgramFitYou } from './WhyProgramFitYou';

const { rh } = Responsive;

/**
 * The footer is positioned over the screen and takes no room in the scrolling content, so the
 * bottom padding must stay larger than the footer is high.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: 'white' },
  // Room for the button that lies over the end of the page.
  content: { gap: rh(32), paddingBottom: rh(125) },
  questions: { alignItems: 'center' },
  footer: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: COLORS.gray.g100,
    backgroundColor: 'white',
  },
});

/** What the user's program is like, and why it is worth beginning. */
export function ProgramDetailsV2(props: ScreenProps<'ProgramDetails'>) {
  const { navigation } = props;
  // Does two things: it removes the right icon of the header and, for premium users, adds the
  // footer button.
  const fromTooltip = getParam(props, 'fromTooltip', false);
  // Only a missing list hides the questions. An empty array is truthy, so the section is still
  // rendered for it.
  const faqs = State.getProgramFAQs();
  return (
    <>
      <Screen
        navigation={navigation}
        withoutRightIcon={fromTooltip}
        fluidHeader
        disablePadding
        style={styles.screen}
        contentContainerStyle={styles.content}
      >
        <ProgramPageInfo />
        <PlanHelpsTo />
        <WhyProgramFitYou />
        <ProgramPhases />
        <ProgramAfterBeforePhotos />
        <ProgramTestimonials />
        {faqs && <CommonFAQs data={faqs} containerStyle={styles.questions} />}
      </Screen>
      {fromTooltip && State.isPremiumUser() && (
        <TrivonaView style={styles.footer}>
          <TrivonaTouchableOpacity
            buttonType="primary"
            buttonEffect="default"
            buttonText={translate('program.details.btn')}
            onPress={() => navigation.navigate('Tabbed', { goTo: 'WorkoutsNavigator' })}
          />
        </TrivonaView>
      )}
    </>
  );
}
