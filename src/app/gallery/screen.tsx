import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { settings } from '../../api/settings';
import { runtime } from '../../runtime/values';
import {
  COLORS,
  LeftToRight,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaTextInput,
  TrivonaView,
  typography,
  Window,
} from '../../ui';
import { IMAGES, SVG } from '../../ui/assets';
import { GuardedView } from '../../widgets/GuardedView';
import { KeyboardShift } from '../../widgets/KeyboardShift';
import {
  addFeedOptions,
  editProfileImageOptions,
  ImagePermissionModal,
  type ImagePermissionModalHandle,
  inBodyImageOptions,
  type Picture,
  progressImageOptions,
} from '../../widgets/pictures';
import {
  BackButton,
  type BackButtonProps,
  Screen,
  type ScreenNavigation,
  type ScreenProps,
  TopHeader,
  type TopHeaderProps,
} from '../../widgets/screen';
import { Row, Section, Show } from './Section';
import { sample } from './sample';

const { rh, rw } = Responsive;
const text = typography();

const WORDS = sample(
  {
    title: 'تمرين النهارده',
    long: 'تمارين البطن والظهر للأسبوع التاني',
    text: 'ابدأ بالإحماء، وبعده 4 جولات من نفس الحركات. خد راحة دقيقة بين كل جولة والتانية.',
    name: 'الاسم',
    start: 'ابدأ التمرين',
    saved: 'اتحفظت التعديلات',
    popup: 'تفاصيل التمرين',
    lock: 'يلا نحضّر نظام التمرين',
    why: 'حدد مستواك والأدوات اللي عندك',
    unlock: 'ابدأ دلوقتي',
    reason: 'خلّص أسئلة البداية الأول',
  },
  {
    title: "Today's workout",
    long: 'Abs and back workouts of the second week',
    text: 'Warm up first, then do 4 rounds of the same moves. Rest for a minute after each round.',
    name: 'Name',
    start: 'Start workout',
    saved: 'Your changes are saved',
    popup: 'About this workout',
    lock: "Let's prepare your program",
    why: 'Choose your level and equipment',
    unlock: 'Start now',
    reason: 'Answer the first questions to open it',
  },
);

const styles = StyleSheet.create({
  header: { backgroundColor: COLORS.gray.g50, paddingHorizontal: rw(16) },
  content: { gap: rh(12), paddingVertical: rh(16) },
  field: { padding: rw(12), borderWidth: 1, borderColor: COLORS.gray.g300, borderRadius: rw(12) },
  popup: { padding: rw(24) },
  shifting: { height: 56 },
  card: { height: rh(180), padding: rw(16), backgroundColor: COLORS.orange.o50 },
  picture: { width: rw(120), height: rw(160) },
});

/** A navigation that goes nowhere. */
const still: ScreenNavigation = {
  goBack: () => undefined,
  canGoBack: () => true,
  navigate: () => undefined,
  reset: () => undefined,
  dispatch: () => undefined,
};

const Lines = ({ count = 1 }: { count?: number }) => (
  <TrivonaView style={styles.content}>
    {Array.from({ length: count }, (_, line) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the same lines each time
      <TrivonaText key={line} style={[text.primary, text.alignStart]}>
        {WORDS.text}
      </TrivonaText>
    ))}
  </TrivonaView>
);

const POPUP = (
  <TrivonaView style={styles.popup}>
    <Lines count={2} />
  </TrivonaView>
);

const BELL = <SVG.Bell width={rw(24)} height={rw(24)} />;

const HEADERS: Record<string, TopHeaderProps> = {
  title: { title: WORDS.title },
  'long title': { title: WORDS.long, headerLeftSide: BELL },
  picture: { titleAsImage: IMAGES.logoDark, withBackIcon: false },
  settings: { title: WORDS.title, withSetting: true },
  'no way back': { title: WORDS.title, withoutRightIcon: true, headerRightSide: BELL },
};

const SCREENS: Record<string, ScreenProps> = {
  plain: { title: WORDS.title, withHeaderSeprator: true, children: <Lines count={12} /> },
  fluid: { title: WORDS.title, fluidHeader: true, subHeader: <Lines />, children: <Lines count={12} /> },
  locked: {
    title: WORDS.title,
    guardScreen: true,
    scrollEnabled: false,
    gaurdedViewContent: <TrivonaText style={text.sectionTitle}>{WORDS.lock}</TrivonaText>,
    children: <Lines count={12} />,
  },
  'with start button': {
    title: WORDS.title,
    newBoardingLandingABTesting: true,
    showFloatingButton: true,
    floatingButtonTitle: WORDS.start,
    children: <Lines count={4} />,
  },
  'with form': {
    title: WORDS.title,
    withKeyboardHandle: true,
    children: (
      <TrivonaView style={styles.content}>
        {['1', '2', '3', '4', '5', '6', '7', '8', '9'].map((field) => (
          <TrivonaTextInput key={field} style={styles.field} placeholder={`${WORDS.name} ${field}`} />
        ))}
      </TrivonaView>
    ),
  },
};

const WAYS_OUT: Record<string, BackButtonProps> = {
  question: {},
  'program day': { backButtonInsideVerticalView: true, currentEntry: { day: 9, week: 9 } },
  'quick workout': { isFastWorkout: true, fastWorkoutType: 'intro' },
};

const PICTURES = { progressImageOptions, editProfileImageOptions, addFeedOptions, inBodyImageOptions };

function FullScreen({ name, close }: { name: string; close: () => void }) {
  const [isOpen, setOpen] = useState(false);
  const [isSaved, setSaved] = useState(false);
  const [isRefreshing, setRefreshing] = useState(false);
  const toggle = () => setOpen(!isOpen);
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => setRefreshing(false), 1500);
  };
  const { children, ...look } = SCREENS[name];
  return (
    <Window motion="none" style={{ backgroundColor: '#fff' }} onBackKey={close}>
      <Screen
        navigation={still}
        onClose={close}
        refreshEnabled
        refreshing={isRefreshing}
        onRefresh={refresh}
        success={isSaved}
        messageText={WORDS.saved}
        onSuccessFinish={() => setSaved(false)}
        popup={{ showPopup: isOpen, togglePopup: toggle, title: WORDS.popup, content: POPUP }}
        {...look}
      >
        <Row>
          <Show name="popup" onPress={toggle} />
          <Show name="success" onPress={() => setSaved(true)} />
        </Row>
        {children}
      </Screen>
    </Window>
  );
}

export function ScreenPart() {
  const navigation = useNavigation();
  const [shown, setShown] = useState('');
  const [picture, setPicture] = useState<Picture>();
  const chooser = useRef<ImagePermissionModalHandle>(null);
  return (
    <>
      <Section title="Headers">
        {Object.entries(HEADERS).map(([name, header]) => (
          <TrivonaView key={name} style={styles.header}>
            <TopHeader navigation={still} {...header} />
          </TrivonaView>
        ))}
      </Section>
      <Section title="Screens">
        <Row>
          {Object.keys(SCREENS).map((name) => (
            <Show key={name} name={name} onPress={() => setShown(name)} />
          ))}
        </Row>
        {shown in SCREENS && <FullScreen name={shown} close={() => setShown('')} />}
      </Section>
      <Section title="Ways out">
        {Object.entries(WAYS_OUT).map(([name, way]) => (
          <BackButton
            key={name}
            prompt
            navigation={still}
            text={name}
            containerStyle={{ position: 'relative', top: 0 }}
            getOnPressFn={() => {
              runtime.workoutTime = 307;
            }}
            {...way}
          />
        ))}
      </Section>
      <Section title="Locked content">
        {[true, false].map((canUnlock) => (
          <GuardedView
            key={String(canUnlock)}
            guard
            canUnlock={canUnlock}
            title={WORDS.lock}
            subtitle={WORDS.why}
            unlockText={WORDS.unlock}
            reason={WORDS.reason}
          >
            <TrivonaView style={styles.card}>
              <Lines />
            </TrivonaView>
          </GuardedView>
        ))}
        <GuardedView guardGoalTracking subtitle={WORDS.why} unlockText={WORDS.unlock}>
          <TrivonaView style={styles.card} />
        </GuardedView>
      </Section>
      <Section title="Above the keyboard">
        <TrivonaView style={styles.shifting}>
          <KeyboardShift>
            {() => <TrivonaTextInput style={styles.field} placeholder={WORDS.name} />}
          </KeyboardShift>
        </TrivonaView>
      </Section>
      <Section title="Pictures">
        <Row>
          {Object.entries(PICTURES).map(([name, options]) => (
            <Show
              key={name}
              name={name}
              onPress={() => {
                chooser.current?.togglePopup();
                chooser.current?.setOptions(options);
              }}
            />
          ))}
        </Row>
        {picture && (
          <LeftToRight>
            <TrivonaText testID="pictureSize">{`${picture.width} × ${picture.height}`}</TrivonaText>
            <TrivonaImage source={{ uri: picture.path }} resizeMode="contain" style={styles.picture} />
          </LeftToRight>
        )}
        <ImagePermissionModal ref={chooser} onImageSelect={setPicture} />
      </Section>
      <Section title="Pages">
        <Row>
          <Show name="own page" onPress={() => navigation.navigate('Browser', { showBusy: true })} />
          <Show
            name="other page"
            onPress={() => navigation.navigate('Browser', { url: 'https://example.com' })}
          />
          <Show
            name="no page"
            onPress={() => navigation.navigate('Browser', { url: 'javascript:alert(1)' })}
          />
          <Show
            name="picture"
            onPress={() =>
              navigation.navigate('DetailView', { data: `${settings.content}assets/muscles/male/Abs.png` })
            }
          />
        </Row>
      </Section>
    </>
  );
}
