/*
 * Shows the program from the route parameter together with figures about the user's body, and lets
 * the user take it. The user and the busy flag come from the store, and the advice functions turn
 * user and program into amounts of water and calories. One animated value links the scroll view,
 * which writes it, to the header, which reads it. Both ways out lead to the tabs and report the
 * same events first, but starting the program leaves the screen only if no global message is set.
 */
import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { getParam } from '../../../helpers/routeParams';
import { Dict, translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { State } from '../../../store';
import { inviteActivate, subMatchAndChange } from '../../../store/actions';
import { root } from '../../../store/root';
import type { RootState } from '../../../store/types';
import {
  AppColors,
  ImageWithCaching,
  Loading,
  letters,
  Responsive,
  StickyBottomButton,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';
import { BackButton, resetTo } from '../../../widgets/screen';
import { calculate_calories, calculateWater } from './advice';
import { BMIWheel } from './BMIWheel';
import { BodyFacts } from './BodyFacts';
import { Indicator } from './Indicator';
import { PlanCard } from './PlanCard';
import { ProgramContents } from './ProgramContents';
import { ScrollingHeader } from './ScrollingHeader';

const { rh, rw } = Responsive;
const text = typography();

/**
 * The footer lies over the scroll view instead of below it. The bottom padding of the content lets
 * the last indicator be scrolled clear of the button.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.purplishBrown },
  content: { paddingBottom: rh(100) },
  body: { gap: rh(16), padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(12) },
  words: { flex: 1 },
  label: { ...letters('Regular', 13, 'white'), ...text.alignStart },
  name: { ...letters('Bold', 20, 'white'), ...text.alignStart },
  trainer: { width: rw(40), height: rw(40), borderRadius: rw(20) },
  description: { alignItems: 'center' },
  descriptionCard: { alignSelf: 'stretch', padding: 16, borderRadius: rw(5), backgroundColor: 'white' },
  descriptionText: { ...letters('Regular', 14, '#383838'), ...text.alignStart },
  heading: { ...letters('Bold', 18, 'white'), ...text.alignStart },
  picture: { width: rw(80), height: rw(80) },
  footer: { position: 'absolute', bottom: rh(16), start: 0, end: 0 },
});

/** Called on the way to the tabs. Also has the invitation counted that brought the user. */
function homePageEvents(): void {
  // Not awaited, so neither the event nor the navigation that follows depends on the answer.
  if (State.getSetupParams()) void root.dispatch(inviteActivate());
  services.FacebookManager.event('homepageload');
}

/** A program, with figures about the user's body. */
export function ProgramDetails(props: ScreenProps<'ProgramDetails'>) {
  const { navigation } = props;
  // Selected from the store, so changed body data renders the screen again and the advice is
  // calculated anew.
  const user = useSelector(({ appState }: RootState) => appState.user);
  const busy = useSelector(({ appState }: RootState) => appState.busy);
  // Created once through the state initializer. A new value on each render would start again at 0
  // and lose the scroll position that the header follows.
  const [verticalScroll] = useState(() => new Animated.Value(0));
  // Read on the first render only. Other parameters given to a screen that is already mounted
  // don't replace the program.
  const [program] = useState(() => getParam(props, 'program', {}));
  // Has to stay below the hooks: returning before them would change their number between renders
  // once the user's info arrives, which React doesn't allow. Past this line both info objects are
  // known to exist.
  if (!user?.info || !program.info) return null;

  const { name, desc, info, trainer, overview } = program;
  const photo = trainer?.info?.profile_pic;

  // Leaves without taking the program, but counts as a way to the home page like start does.
  function back(): void {
    homePageEvents();
    navigation.navigate('Tabbed');
  }

  // The events go out before the result of the dispatch is known, so they are reported even if the
  // user then stays here.
  async function start(): Promise<void> {
    homePageEvents();
    // The user info is read at the moment of the press, not taken from the last render. Waiting
    // here matters, because the next line judges the outcome.
    await root.dispatch(subMatchAndChange(State.getUserInfo(), true));
    // A global message after the dispatch keeps the user on this screen. Without one the stack is
    // replaced by the tabs, so going back doesn't return to a program already taken.
    if (!State.getGlobalMessage()) resetTo(navigation, 'Tabbed');
  }

  // Each scroll event writes the vertical offset into verticalScroll on the JavaScript side, at
  // most about every 16 ms. Optional parts drop out on their own: no description card without
  // desc, no plan card for a missing or empty plan. Without body fat the first indicator shows "-"
  // and its wheel receives NaN.
  return (
    <TrivonaView style={styles.screen}>
      <Loading active={Boolean(busy)} />
      <Animated.ScrollView
        contentContainerStyle={styles.content}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: verticalScroll } } }], {
          useNativeDriver: false,
        })}
      >
        <ScrollingHeader picture={info.wall_pic} offset={verticalScroll} />
        <TrivonaView style={styles.body}>
          <TrivonaView style={styles.row}>
            <TrivonaView style={styles.words}>
              <TrivonaText style={styles.label}>{translate('ProgramDetailsOldOne.programName')}</TrivonaText>
              <TrivonaText accessibilityRole="header" style={styles.name}>
                {name}
              </TrivonaText>
            </TrivonaView>
            <ImageWithCaching source={photo && Dict.Image(photo)} style={styles.trainer} />
          </TrivonaView>
          {Boolean(desc) && (
            <TrivonaView style={styles.description}>
              <SVG.ArrowUp width={rw(16)} height={rw(16)} fill="white" />
              <TrivonaView style={styles.descriptionCard}>
                <TrivonaText style={styles.descriptionText}>{desc}</TrivonaText>
              </TrivonaView>
            </TrivonaView>
          )}
          <ProgramContents goals={overview?.goals} />
          {info.plan && info.plan.length > 0 && <PlanCard plan={info.plan} />}
          <TrivonaText accessibilityRole="header" style={styles.heading}>
            {translate('ProgramDetailsOldOne.knowMoreAboutUrBody')}
          </TrivonaText>
          <BodyFacts />
        </TrivonaView>
        <Indicator
          title="ProgramDetailsOldOne.indicatorMuscleMass.title"
          modalTitle="ProgramDetailsOldOne.indicatorMuscleMass.title"
          modalBody="ProgramDetailsOldOne.indicatorMuscleMass.modalBody"
          value={user.info.fat ?? '-'}
        >
          <BMIWheel value={Number(user.info.fat)} />
        </Indicator>
        <Indicator
          title="ProgramDetailsOldOne.indicatorWater.title"
          modalTitle="ProgramDetailsOldOne.indicatorWater.modalTitle"
          modalBody="ProgramDetailsOldOne.indicatorWater.modalBody"
          advice="ProgramDetailsOldOne.adviceAboutWater.text"
          value={calculateWater(user)}
          amount="ProgramDetailsOldOne.adviceAboutWater.amount"
        >
          <TrivonaImage source={IMAGES.water} resizeMode="contain" style={styles.picture} />
        </Indicator>
        <Indicator
          title="ProgramDetailsOldOne.indicatorCalories.title"
          modalTitle="ProgramDetailsOldOne.indicatorCalories.title"
          modalBody="ProgramDetailsOldOne.indicatorCalories.modalBody"
          advice="ProgramDetailsOldOne.adviceAboutCalories.text"
          value={calculate_calories(program, user)}
        >
          <TrivonaImage source={IMAGES.caloriesIcon} resizeMode="contain" style={styles.picture} />
        </Indicator>
      </Animated.ScrollView>
      <BackButton prompt color="#fff" navigation={navigation} customAction={back} />
      <StickyBottomButton
        containerStyle={styles.footer}
        text={translate('ProgramDetailsOldOne.buttons.getItNow')}
        onPress={() => void start()}
      />
    </TrivonaView>
  );
}
