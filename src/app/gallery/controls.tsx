/*
 * Renders one gallery page of buttons, waiting states, content, dates, pictures and overlays, each
 * group in its own section and fed with fixed sample input. The texts come from a single table
 * built at import, so what tells two neighbouring variants apart is the props they get. State
 * stays in the group that needs it: a tick or a date changes its own section, and nothing here
 * writes to the app's store. The outer component keeps just a busy flag for the loader and a
 * counter that restarts the tooltip.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  Accordion,
  ActionBtn,
  ActionBtnOverflow,
  CardContainer,
  CarouselHack,
  CheckBox,
  ConfirmButton,
  DatePickerContainer,
  GranCapsule,
  ImageWithCaching,
  InputRange,
  LabelsList,
  LabelText,
  Loading,
  letters,
  NormalBtn,
  NoteLabel,
  RealProgressCircle,
  Responsive,
  StickyBottomButton,
  TextPlaceHolder,
  ToggleContent,
  TooltipBubble,
  TrivonaText,
  TrivonaView,
  VirtualProgressCircle,
} from '../../ui';
import { IMAGES, SVG } from '../../ui/assets';
import { Row, Section, Show } from './Section';
import { sample } from './sample';

const { rh, rw } = Responsive;

/**
 * Built once, as the module loads, not at each render. Both objects must keep the same keys,
 * because the sections read them without a fallback, and labels has to stay a list, as LabelsList
 * receives it whole.
 */
const WORDS = sample(
  {
    start: 'ابدأ التمرين',
    later: 'بعدين',
    more: 'تفاصيل البرنامج',
    minutes: '25 دقيقة',
    weight: 'الوزن',
    title: 'إيه اللي هيحصل بعد الاشتراك؟',
    subTitle: 'من أول يوم',
    text: 'مدربك هيجهزلك برنامج تمرين وأكل على مقاسك، ويتابع معاك كل أسبوع ويعدله على حسب تقدمك.',
    tip: 'اشرب كوباية مية قبل كل وجبة بنص ساعة، هتساعدك تشبع أسرع وتحافظ على طاقتك طول اليوم.',
    read: 'اقرأ أكتر',
    price: 'مجاني',
    goals: 'البرنامج بيركز على',
    labels: ['الصدر', 'الأكتاف', 'عضلات البطن', 'الضهر', 'الرجل', 'الذراع'],
    meal: 'صدور فراخ مشوية',
    gram: '150 جرام',
    note: 'اوزن نفسك الصبح قبل الفطار',
    kilos: 'كجم',
    week: 'الأسبوع',
  },
  {
    start: 'Start workout',
    later: 'Later',
    more: 'About the program',
    minutes: '25 minutes',
    weight: 'Weight',
    title: 'What happens after I join?',
    subTitle: 'From the first day',
    text: 'Your coach prepares a workout and meal plan just for you, checks in every week and adapts it to your progress.',
    tip: 'Drink a glass of water half an hour before each meal. It fills you up sooner and keeps your energy up all day.',
    read: 'Read more',
    price: 'Free',
    goals: 'The program focuses on',
    labels: ['Chest', 'Shoulders', 'Abs', 'Back', 'Legs', 'Arms'],
    meal: 'Grilled chicken breast',
    gram: '150 g',
    note: 'Weigh yourself in the morning, before breakfast',
    kilos: 'kg',
    week: 'Week',
  },
);

/**
 * The stage has a fixed height and cuts off what is drawn past its edges, which keeps an overlay
 * inside it away from the neighbouring sections. In text, textAlign follows the spread, so it wins
 * over any alignment that letters may bring.
 */
const styles = StyleSheet.create({
  stage: { height: rh(300), overflow: 'hidden', borderRadius: rw(12), backgroundColor: '#eaeaea' },
  grey: { padding: rw(12), borderRadius: rw(12), backgroundColor: '#eaeaea' },
  between: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  inside: { padding: rw(12), gap: rh(8) },
  picture: { width: rw(96), height: rw(96), borderRadius: rw(12) },
  banner: { width: rw(200), height: rw(96) },
  slide: {
    height: rh(120),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rw(12),
    backgroundColor: '#FFF7ED',
  },
  checked: { backgroundColor: '#ff6d38' },
  text: { ...letters('Regular', 14, '#383838'), textAlign: 'left' },
});

/**
 * The confirm button is controlled from here: isChecked feeds both its check prop and its colour,
 * and a press flips it. When isChecked is false the style prop is false too, which React Native
 * ignores. In the last block the later entry of the style array wins, so that stage is rh(120)
 * high and not rh(300).
 */
function Buttons() {
  const [isChecked, setChecked] = useState(true);
  return (
    <Section title="Buttons">
      <ActionBtn text={WORDS.start} />
      <ActionBtn text={WORDS.later} negative />
      <ActionBtn native text={WORDS.start} style={{ height: rh(56) }} />
      <ActionBtn text={WORDS.start} linearGradientInfo={{}} />
      <ActionBtn text={WORDS.start} Icon={SVG.BarbellWhite} iconWidth={rw(20)} iconHeight={rw(20)} />
      <ActionBtn loading text={WORDS.start} />
      <StickyBottomButton text={WORDS.start} subtext={WORDS.minutes} icon={SVG.DownloadSVG} />
      <StickyBottomButton text={WORDS.start} disabled />
      <Row>
        <NormalBtn text={WORDS.more} />
        <NormalBtn text={WORDS.more} withArrow={false} />
        <ConfirmButton
          check={isChecked}
          style={isChecked && styles.checked}
          onPress={() => setChecked(!isChecked)}
        />
      </Row>
      <TrivonaView style={[styles.stage, { height: rh(120) }]}>
        <ActionBtnOverflow text={WORDS.start} />
      </TrivonaView>
    </Section>
  );
}

/**
 * Both virtual circles get the same percentage and time, so placeHolder is the only prop that
 * differs between them. The real circles cover a fraction, 37.5 with its text, and the full 100
 * with an icon as their child.
 */
const Waiting = () => (
  <Section title="Waiting and progress">
    <TextPlaceHolder width={rw(240)} height={rh(16)} />
    <TextPlaceHolder width={rw(160)} height={rh(16)} />
    <Row>
      <VirtualProgressCircle percentage={72} time={3000} bottomText={WORDS.week} />
      <VirtualProgressCircle percentage={72} time={3000} placeHolder bottomText={WORDS.week} />
      <RealProgressCircle percentage={37.5} showsText style={{ textStyle: { fontSize: 14 } }} />
      <RealProgressCircle percentage={100}>
        <SVG.Clapping width={rw(28)} height={rw(28)} />
      </RealProgressCircle>
    </Row>
  </Section>
);

/**
 * The tick lives here, since CheckBox is handed its state and reports a press through onCheck.
 * InputRange starts at 82 within 30 to 300 and gets no handler, so a number chosen there does not
 * come back to this component. The casts to number fit the way Metro turns a bundled image into a
 * numeric id.
 */
function Content() {
  const [isChecked, setChecked] = useState(true);
  return (
    <Section title="Content">
      <TrivonaView style={styles.grey}>
        <CardContainer
          withShadow
          withDivider
          titleInfo={{ text: WORDS.goals }}
          iconBesideTitleInfo={{ src: IMAGES.dumbbell as number }}
        >
          <TrivonaView style={styles.inside}>
            <LabelsList title={WORDS.goals} labels={WORDS.labels} />
            <TrivonaView style={styles.between}>
              <CheckBox checked={isChecked} label={WORDS.meal} onCheck={() => setChecked(!isChecked)} />
              <GranCapsule text={WORDS.gram} />
            </TrivonaView>
          </TrivonaView>
        </CardContainer>
        <LabelText text={WORDS.minutes} />
      </TrivonaView>
      <Accordion title={WORDS.title} content={WORDS.text} endTitle={WORDS.price} />
      <Accordion
        opened
        title={WORDS.title}
        subTitle={WORDS.subTitle}
        content={WORDS.text}
        links={[{ text: WORDS.read, url: 'https://example.com' }]}
      />
      <InputRange label={WORDS.weight} value={82} min={30} max={300} suffix={WORDS.kilos} />
      <NoteLabel text={WORDS.note} />
      <ToggleContent content={WORDS.text} limit={60} />
    </Section>
  );
}

function Dates() {
  // Months count from zero, so this is 31 May 1996. A 31st is a useful start: moving the month to
  // June, with 30 days, leaves a day that does not exist.
  const [date, setDate] = useState(new Date(1996, 4, 31));
  const [isOpen, setOpen] = useState(false);
  // Undefined until the dialog is first confirmed. Until then the text beside the button is empty
  // and the dialog opens at the lower bound.
  const [reminder, setReminder] = useState<Date>();
  // Kept in state so that the current time is read once. Computed at each render, the lower bound
  // would creep forward, and with it the dialog's date while there is no reminder. The upper bound
  // is 7 * 86,400,000 = 604,800,000 ms later, one week.
  const [bounds] = useState(() => ({ min: new Date(), max: new Date(Date.now() + 7 * 86_400_000) }));
  // The two inline pickers share one date, so a change in either reaches the other. The first 21
  // characters of a date's string end at the minutes, as in "Fri May 31 1996 00:00".
  return (
    <Section title="Dates">
      <TrivonaText style={styles.text}>{date.toDateString()}</TrivonaText>
      <DatePickerContainer
        date={date}
        min={new Date(1950, 0, 1)}
        max={new Date(2013, 11, 31)}
        onDateChange={setDate}
      />
      <DatePickerContainer mode="time" date={date} onDateChange={setDate} />
      <Row>
        <Show name="date dialog" onPress={() => setOpen(true)} />
        <TrivonaText style={styles.text}>{reminder?.toString().slice(0, 21)}</TrivonaText>
      </Row>
      <DatePickerContainer
        {...bounds}
        modal
        open={isOpen}
        mode="datetime"
        date={reminder ?? bounds.min}
        onCancel={() => setOpen(false)}
        onConfirm={(chosen) => {
          // Only confirming stores the choice; cancelling closes the dialog and leaves the earlier
          // reminder as it was.
          setReminder(chosen);
          setOpen(false);
        }}
      />
    </Section>
  );
}

/**
 * Uses only the position, not the item, and positions start at zero: index 0 reads "Week 1". It is
 * defined outside the components, so the carousels get the same function at each render.
 */
const slide = ({ index }: { index: number }) => (
  <TrivonaView style={styles.slide}>
    <TrivonaText style={styles.text}>{`${WORDS.week} ${index + 1}`}</TrivonaText>
  </TrivonaView>
);

/**
 * Gives the image component a bundled picture, an object with an address, a plain string and null.
 * The string's host ends in .invalid, a reserved ending that never resolves, so that load has to
 * fail. The two carousels differ in whether they get a second item renderer.
 */
const Pictures = () => (
  <Section title="Pictures">
    <Row>
      <ImageWithCaching source={IMAGES.salads as number} style={styles.picture} />
      <ImageWithCaching source={{ uri: 'https://example.com/null' }} style={styles.picture} />
      <ImageWithCaching source="https://missing.invalid/a.jpg" style={styles.picture} />
    </Row>
    <TrivonaView style={styles.banner}>
      <ImageWithCaching background source={null} resizeMode="cover">
        <LabelText text={WORDS.minutes} />
      </ImageWithCaching>
    </TrivonaView>
    <CarouselHack data={[1, 2, 3]} carouselItem={slide} />
    <CarouselHack data={[1, 2, 3]} carouselItem={slide} carouselItem2={slide} />
  </Section>
);

/** Buttons, small content, dates, pictures and progress indicators. */
export function Controls() {
  const [isBusy, setBusy] = useState(false);
  // Used as the tooltip's key. Going from 0 to 1 makes React discard the old bubble and mount a
  // new one, which starts again from its initial state.
  const [tip, setTip] = useState(0);
  const wait = () => {
    setBusy(true);
    // Loading has no button here that ends it, so the timer switches it off after four seconds.
    setTimeout(() => setBusy(false), 4000);
  };
  return (
    <>
      <Buttons />
      <Waiting />
      <Content />
      <Dates />
      <Pictures />
      <Section title="Over the screen">
        <Row>
          <Show name="busy" onPress={wait} />
          <Show name="tip again" onPress={() => setTip(tip + 1)} />
        </Row>
        <TrivonaView style={styles.stage}>
          <TooltipBubble key={tip} text={WORDS.tip} />
        </TrivonaView>
      </Section>
      <Loading active={isBusy} textUnderLoader={WORDS.later} />
    </>
  );
}
