/*
 * Puts charts, gauges, placeholders, tooltips and small controls on one page with made-up data, so
 * that their variants can be seen side by side. WORDS supplies the texts in Arabic or English, and
 * series turns a formula into labels and values for the line and bar charts. Gauges, Tooltips and
 * Basics each hold their own state, so a press in one leaves the others as they are; Charts and
 * Placeholders have none.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppColors, Responsive, TrivonaText, TrivonaView, typography } from '../../ui';
import { IMAGES, SVG } from '../../ui/assets';
import { CardContainer } from '../../ui/components';
import { letters } from '../../ui/components/letters';
import {
  BtnWithAccessory,
  BtnWithTopIcon,
  Chip,
  Draggable,
  ExpandableView,
  IconWithText,
  MinyStickyButton,
  RoundedImage,
  Separator,
  SettingsTopView,
  TabsHeader,
  TouchableRipple,
} from '../../widgets/basics';
import { BarChart, LineChart, StackChart } from '../../widgets/charts';
import {
  CircularGauge,
  LineGauge,
  ModalWithProgressCircle,
  PercentageLoader,
  ProgressBar,
} from '../../widgets/gauges';
import { StepsProgress } from '../../widgets/gauges/StepsProgress';
import {
  GoalTrackingPlaceholder,
  ImageCombo,
  LoadingImage,
  LoadingLogo,
  MealsPlaceholder,
  ThreeDotsLoader,
  TodayPanelImage,
} from '../../widgets/placeholders';
import {
  BubbleTip,
  ComponentPointer,
  FloatingToolTip,
  InfoTooltip,
  OnBoardingTooltip,
  TutorialToolTip,
  WalkThroughToolTip,
} from '../../widgets/tooltips';
import { Row, Section, Show } from './Section';
import { sample } from './sample';

const { rh, rw } = Responsive;
const text = typography();
/**
 * Also the background behind the white texts, which would be hard to read without it.
 */
const ORANGE = AppColors.pumpkinOrange;
/**
 * as const keeps the literal keys; as plain strings they would lose their exact type.
 */
const STEPS = ['Inbody.loading.upload', 'Inbody.loading.read', 'Inbody.loading.compare'] as const;
const BLUE = '#2163db';

/**
 * Chosen once, when the module loads. Both objects need the same keys and lengths: series reads
 * days by index from 0 to 6, and tabs has three names because the stacked chart uses them as the
 * legend for three values a bar.
 */
const WORDS = sample(
  {
    kg: 'كجم',
    height: 'الطول',
    month: 'مايو',
    days: ['السبت', 'الأحد', 'الاثنين', 'الثلاثاء', 'الأربعاء', 'الخميس', 'الجمعة'],
    title: 'أهلاً بيك تاني',
    subTitle: 'يلا نكمل اللي بدأناه',
    short: 'تمرين',
    tabs: ['التمارين', 'التغذية', 'القياسات'],
    hint: 'من هنا تقدر تسجل أوزانك وتتابع تقدمك في كل تمرين',
    gotIt: 'تمام، فهمت',
    change: 'تغيير',
  },
  {
    kg: 'kg',
    height: 'Height',
    month: 'May',
    days: ['Sat', 'Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri'],
    title: 'Welcome back',
    subTitle: "Let's go on where we left off",
    short: 'Workout',
    tabs: ['Workouts', 'Nutrition', 'Measures'],
    hint: 'Log your weights here and follow your progress in each exercise',
    gotIt: 'Got it',
    change: 'Change',
  },
);

/**
 * In white, textAlign comes after the spread and so wins over one that letters might bring. The
 * negative margin of wide lets a chart reach beyond its section on both sides.
 */
const styles = StyleSheet.create({
  wide: { marginHorizontal: -rw(16) },
  bars: { gap: rh(10) },
  panel: { height: rh(160), borderRadius: rw(7), backgroundColor: '#f7f7f7' },
  picture: { width: rw(160), height: rh(100) },
  caption: { flex: 1, padding: rw(8), justifyContent: 'flex-end' },
  white: { ...letters('SemiBold', 15, 'white'), textAlign: 'left' },
  dark: { padding: rw(12), borderRadius: rw(8), backgroundColor: ORANGE },
  end: { alignItems: 'flex-end' },
  chart: { alignSelf: 'center' },
});

/**
 * Makes as many labels as values, which the index ties together. Seven points get the names of the
 * days, any other count gets dates: with 5, the English labels run from "May 1" to "May 5". A
 * count of 0 gives two empty arrays, which is how the charts are shown without data.
 */
const series = (count: number, of: (index: number) => number) => ({
  labels: Array.from({ length: count }, (_, index) =>
    count === 7 ? WORDS.days[index] : sample(`${index + 1} ${WORDS.month}`, `${WORDS.month} ${index + 1}`),
  ),
  datasets: [{ data: Array.from({ length: count }, (_, index) => of(index)) }],
});
/**
 * Falls by 0.35 a step with a wave of at most 0.8 on top: 78 at index 0, about 78.44 at 1 and
 * 77.10 at 2. The values aren't rounded, so the chart gets long decimals to label.
 */
const weight = (index: number) => 78 - index * 0.35 + Math.sin(index * 1.7) * 0.8;
/**
 * Swings around 6000 and stays between 2500 and 9500: 6000 at index 0, 9021 at 1. The sine makes
 * the data the same on each render, which random numbers wouldn't.
 */
const steps = (index: number) => Math.round(6000 + Math.sin(index * 2.1) * 3500);

/**
 * Plain text for the inside of the expandable views, aligned to the side where the language
 * starts.
 */
const Words = ({ children }: { children: ReactNode }) => (
  <TrivonaText style={[text.primary, text.alignStart]}>{children}</TrivonaText>
);

/**
 * The counts cover an empty chart, a single point for the line, a week and a whole month. They are
 * the React keys too, so a count can't be listed twice. Seven is drawn in blue, and only 5 and 12
 * have a unit, so both cases are seen. In the stacked chart the four rows belong to the four
 * labels, and the three numbers of a row to the legend and the colours; the last row ends in 0 to
 * show a missing piece.
 */
const Charts = () => (
  <>
    <Section title="LineChart">
      {[5, 7, 12, 30, 1, 0].map((count) => (
        <TrivonaView key={count} style={styles.wide}>
          <LineChart
            data={series(count, weight)}
            themeColor={count === 7 ? BLUE : ORANGE}
            unit={[5, 12].includes(count) ? WORDS.kg : undefined}
            chartStyle={styles.chart}
          />
        </TrivonaView>
      ))}
    </Section>
    <Section title="BarChart">
      {[4, 7, 10, 12, 30, 0].map((count) => (
        <BarChart key={count} data={series(count, steps)} themeColor={count === 7 ? BLUE : ORANGE} />
      ))}
    </Section>
    <Section title="StackChart">
      <TrivonaView style={styles.wide}>
        <StackChart
          data={{
            labels: WORDS.days.slice(0, 4),
            legend: WORDS.tabs,
            data: [
              [30, 20, 10],
              [45, 15, 5],
              [20, 20, 20],
              [60, 10, 0],
            ],
            barColors: ['#ff6d38', '#fdb022', '#2163db'],
          }}
          themeColor={ORANGE}
        />
      </TrivonaView>
    </Section>
  </>
);

const Gauges = () => {
  // Moved both by the gauge and by the buttons, so the gauge is seen following a value from
  // outside as well. 120 and 215 lie near the ends of its range of 100 to 220.
  const [height, setHeight] = useState(174);
  // Drives the first circle and the first bar together. The other gauges have fixed values: the
  // second circle gets 150, more than a full round, and the bars get 2 of 8, a quarter, and 0 of
  // 8.
  const [progress, setProgress] = useState(60);
  // The popup is mounted only while this is true, so each opening begins anew.
  const [isGreeting, setGreeting] = useState(false);
  return (
    <>
      <Section title={`LineGauge: ${height}`}>
        <TrivonaView style={styles.wide}>
          <LineGauge label={WORDS.height} unit="cm" min={100} max={220} value={height} onChange={setHeight} />
        </TrivonaView>
        <Row>
          {[120, 174, 215].map((value) => (
            <Show key={value} name={String(value)} onPress={() => setHeight(value)} />
          ))}
        </Row>
      </Section>
      <Section title="Gauges">
        <Row>
          <CircularGauge progress={progress}>
            <TrivonaText style={text.promo}>{progress}</TrivonaText>
          </CircularGauge>
          <CircularGauge progress={150} width={rw(90)} color={BLUE} />
          <PercentageLoader time={17_000} />
        </Row>
        <TrivonaView style={styles.bars}>
          <ProgressBar percentage={progress} color={ORANGE} />
          <ProgressBar value={2} goal={8} color={BLUE} width={rw(320)} height={9} />
          <ProgressBar value={0} goal={8} color={BLUE} />
        </TrivonaView>
        <Row>
          {[0, 25, 60, 100].map((value) => (
            <Show key={value} name={`${value} %`} onPress={() => setProgress(value)} />
          ))}
          <Show name="greeting" onPress={() => setGreeting(true)} />
        </Row>
        {isGreeting && (
          <ModalWithProgressCircle
            image={IMAGES.introPopupImage as number}
            mainTitle={WORDS.title}
            subTitle={WORDS.subTitle}
            onClose={() => setGreeting(false)}
          />
        )}
      </Section>
      <Section title="StepsProgress">
        <StepsProgress title={WORDS.title} percentage={40} steps={STEPS} />
      </Section>
    </>
  );
};

/**
 * Shows the waiting states side by side, without loading any data for them. The panel has a fixed
 * height to give its picture room, and the caption sits at the lower edge because its box fills
 * the image and aligns to the end. The dots stand on the orange box to be visible.
 */
const Placeholders = () => (
  <Section title="While it loads">
    <LoadingLogo type="workoutFeed" />
    <LoadingLogo type="task" force />
    <LoadingLogo type="tasklistheader" force />
    <GoalTrackingPlaceholder />
    <MealsPlaceholder />
    <TrivonaView style={styles.panel}>
      <TodayPanelImage />
    </TrivonaView>
    <ImageCombo src="default" sum={413} />
    <Row>
      <LoadingImage source="/icon.png" imageStyle={styles.picture} roundedCorners withOverlay>
        <TrivonaView style={styles.caption}>
          <TrivonaText style={styles.white}>{WORDS.title}</TrivonaText>
        </TrivonaView>
      </LoadingImage>
      <TrivonaView style={styles.dark}>
        <ThreeDotsLoader />
      </TrivonaView>
    </Row>
  </Section>
);

const Tooltips = () => {
  // The name of the open tooltip, or an empty string for none. One value for all four means that
  // opening one closes another. The names are compared as text, so isVisible and the button must
  // spell them alike.
  const [shown, setShown] = useState('');
  // Shared by the tooltips' own buttons and closing callbacks. The button "in use" can be pressed
  // while its tooltip is open, so it closes by itself: with anything shown it sets the empty
  // string, else its own name. The walkthrough surrounds a card, not a button, and is therefore
  // opened from the row below it.
  const close = () => setShown('');
  return (
    <Section title="Tooltips">
      <InfoTooltip text={WORDS.title} description={WORDS.hint} />
      <BubbleTip localizationKey="Nutrition.NutritionItem.sorryThereIsNoAlternativeMeal" />
      <Row>
        <OnBoardingTooltip
          isVisible={shown === 'tour'}
          placement="bottom"
          text={WORDS.hint}
          buttonText={WORDS.gotIt}
          stepsText="2/5"
          onActionBtnPress={close}
          onCloseBtnPress={close}
        >
          <Show name="tour" onPress={() => setShown('tour')} />
        </OnBoardingTooltip>
        <OnBoardingTooltip
          isVisible={shown === 'in use'}
          text={WORDS.hint}
          allowChildInteraction
          closeOnBackgroundInteraction
          onClose={close}
        >
          <Show name="in use" onPress={() => setShown(shown ? '' : 'in use')} />
        </OnBoardingTooltip>
        <TutorialToolTip
          isVisible={shown === 'tutorial'}
          title={WORDS.title}
          subTitle={WORDS.hint}
          actionText={WORDS.gotIt}
          currentStep={2}
          steps={6}
          onPress={close}
        >
          <Show name="tutorial" onPress={() => setShown('tutorial')} />
        </TutorialToolTip>
      </Row>
      <WalkThroughToolTip
        isVisible={shown === 'walkthrough'}
        placement="top"
        title={WORDS.title}
        subTitle={WORDS.hint}
        actionText={WORDS.gotIt}
        onClose={close}
      >
        <CardContainer withShadow style={styles.dark}>
          <TrivonaText style={styles.white}>{WORDS.hint}</TrivonaText>
        </CardContainer>
      </WalkThroughToolTip>
      <Row>
        <Show name="walkthrough" onPress={() => setShown('walkthrough')} />
        <FloatingToolTip visible text={WORDS.short} amount={3} />
      </Row>
      <ComponentPointer>
        <Chip title={WORDS.short} />
      </ComponentPointer>
    </Section>
  );
};

/**
 * The controls get no handlers, apart from the tabs, so pressing them shows only their own effect.
 * The expandable view appears twice, to have one that starts open and one that starts closed.
 */
const Basics = () => {
  // An index into TABS; it moves the mark in the header and changes nothing else on the page.
  const [tab, setTab] = useState(0);
  // The header takes objects with a screenName, so the plain words are wrapped; the array is a new
  // one on each render.
  const TABS = WORDS.tabs.map((screenName) => ({ screenName }));
  return (
    <Section title="Small buttons and rows">
      <TabsHeader TABS={TABS} selectedTab={tab} setSelectedTab={setTab} />
      <Row>
        <Chip title={WORDS.short} leftIcon={IMAGES.star as number} />
        <Chip title={WORDS.short} disabled={false} rightIcon={IMAGES.closeBlack as number} />
        <BtnWithTopIcon title={WORDS.short} image={IMAGES.star as number} tintColor={ORANGE} />
        <BtnWithAccessory text={WORDS.change} />
        <BtnWithAccessory
          text={WORDS.change}
          rightVector={() => <SVG.DumbbellIcon width={14} height={14} fill={ORANGE} />}
        />
        <IconWithText SVGIcon={SVG.DumbbellIcon} text={WORDS.short} iconStyle={{ width: 20, height: 20 }} />
      </Row>
      <Separator marginVertical={8} />
      <ExpandableView title={WORDS.title} defaultExpandValue>
        <Words>{WORDS.hint}</Words>
      </ExpandableView>
      <ExpandableView title={WORDS.title}>
        <Words>{WORDS.hint}</Words>
      </ExpandableView>
      <SettingsTopView title={WORDS.title} subtitle={WORDS.hint} />
      <Row>
        <RoundedImage />
        <TouchableRipple scale={0.2}>
          <TrivonaView style={styles.dark}>
            <TrivonaText style={styles.white}>{WORDS.short}</TrivonaText>
          </TrivonaView>
        </TouchableRipple>
        <Draggable>
          <Chip title="⠿" />
        </Draggable>
      </Row>
      <MinyStickyButton text={WORDS.gotIt} subText={WORDS.subTitle} SVGIcon={SVG.DumbbellIcon} />
    </Section>
  );
};

/**
 * A fragment adds no view of its own, so the sections become direct children of whatever shows
 * this part, which also decides the space between them.
 */
export const ChartsPart = () => (
  <>
    <Charts />
    <Gauges />
    <Placeholders />
    <Tooltips />
    <Basics />
  </>
);
