/*
 * Shows text styles, buttons, inputs, a snapping row, pull to refresh, colours and a modal on one
 * page. Texts, buttons and colours are generated by walking the keys of typography(),
 * BUTTONS_STYLES and COLORS, so an entry added to one of those tables appears here without a
 * change. Look holds four independent pieces of state, for the switches, the row's offset, the
 * modal and the refresh control, and passes them down with the callbacks that change them.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  BUTTONS_STYLES,
  type ButtonEffect,
  type ButtonType,
  COLORS,
  LeftToRight,
  NewResponsive,
  TrivonaFlatList,
  TrivonaLoading,
  TrivonaModal,
  TrivonaRefreshControl,
  TrivonaScrollView,
  TrivonaSwitch,
  TrivonaText,
  TrivonaTextInput,
  TrivonaTouchableOpacity,
  TrivonaView,
  typography,
} from '../../ui';
import { SVG } from '../../ui/assets';
import { Row, Section } from './Section';
import { sample } from './sample';

const { rf, rw } = NewResponsive;

/**
 * Both sets need the same keys, because the page reads them by name from the one value that comes
 * back.
 */
const SAMPLE = sample(
  { text: 'تمرين اليوم جاهز: ٤ جولات في 25 دقيقة', word: 'ابدأ التمرين', name: 'الاسم', page: 'صفحة' },
  {
    text: "Today's workout is ready: 4 rounds in 25 minutes",
    word: 'Start workout',
    name: 'Name',
    page: 'Page',
  },
);

/**
 * A slide's width of 300 and end margin of 12 add up to 312, the number from which snapToInterval
 * is computed. Change them together, or the row will come to rest between slides. The border of a
 * swatch keeps a colour visible even when it equals the background behind it.
 */
const styles = StyleSheet.create({
  page: { padding: rw(16), gap: rw(24), backgroundColor: COLORS.primary.white },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: rw(8) },
  pull: { height: rw(120), borderRadius: rw(16), backgroundColor: COLORS.gray.g50 },
  swatch: {
    width: rw(32),
    height: rw(32),
    borderRadius: rw(8),
    borderWidth: 1,
    borderColor: COLORS.gray.g100,
  },
  button: { padding: rw(10) },
  buttonText: { fontSize: rf(15) },
  input: {
    borderWidth: 1,
    borderColor: COLORS.gray.g300,
    borderRadius: rw(12),
    padding: rw(12),
    fontSize: rf(17),
    fontFamily: 'Cairo-Regular',
  },
  slide: {
    width: rw(300),
    height: rw(96),
    marginEnd: rw(12),
    borderRadius: rw(16),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.orange.o50,
  },
});

/**
 * Made once for the module and shared by all renders. Its keys double as the list of samples under
 * "Texts".
 */
const text = typography();

/**
 * Draws one button for each effect in this type's table, labelled with the effect's name. The keys
 * are read per type, so types with different effects need no special case. The cast is needed
 * because Object.keys is typed as string[], which can't index the table. The type 'disabled' also
 * sets the disabled prop, on top of its colours.
 */
const Buttons = ({ type }: { type: ButtonType }) => (
  <Row>
    {(Object.keys(BUTTONS_STYLES[type]) as ButtonEffect[]).map((effect) => (
      <TrivonaTouchableOpacity
        key={effect}
        buttonType={type}
        buttonEffect={effect}
        disabled={type === 'disabled'}
        buttonText={effect}
        style={styles.button}
        textStyle={styles.buttonText}
      />
    ))}
  </Row>
);

/** Texts, wrappers and colours. */
export function Look() {
  // Both switches share this flag: the second shows its opposite, so turning one on turns the
  // other off.
  const [isOn, setOn] = useState(true);
  // Holds the rounded horizontal offset at which the row came to rest, not a page number: an
  // offset of 311.6 puts 312 into the section's title. It changes when the momentum ends, not
  // during the scroll.
  const [page, setPage] = useState(0);
  // Set by the primary button with the sample word, and cleared by the gray button inside the
  // modal.
  const [isOpen, setOpen] = useState(false);
  const [isBusy, setBusy] = useState(false);
  // A pull loads nothing. It raises the flag that the refresh control displays, and the timer
  // lowers it again.
  const refresh = () => {
    setBusy(true);
    // Nothing else clears the flag, so without this timer the control would go on refreshing after
    // the first pull.
    setTimeout(() => setBusy(false), 1500);
  };
  // In the style arrays the later entry wins, so text[name] comes last and overrides what primary
  // and alignStart set. COLORS is walked on two levels: a group becomes a wrapping row, and each
  // colour in it a swatch.
  return (
    <>
      <Section title="Texts">
        {(Object.keys(text) as (keyof typeof text)[]).map((name) => (
          <TrivonaText key={name} style={[text.primary, text.alignStart, text[name]]}>
            {name}: {SAMPLE.text}
          </TrivonaText>
        ))}
        <TrivonaText style={text.primary}>1,250</TrivonaText>
      </Section>
      <Section title="Buttons">
        {(Object.keys(BUTTONS_STYLES) as ButtonType[]).map((type) => (
          <Buttons key={type} type={type} />
        ))}
        <TrivonaTouchableOpacity
          buttonType="primary"
          buttonEffect="default"
          buttonText={SAMPLE.word}
          onPress={() => setOpen(true)}
        />
        <TrivonaTouchableOpacity
          buttonType="secondary"
          buttonEffect="default"
          buttonText={SAMPLE.word}
          SVGIcon={SVG.AchievementCelebrationSVG}
          SVGIconWithStroke
          iconStyle={{ width: rw(20), height: rw(20) }}
        />
      </Section>
      <Section title="Controls">
        <TrivonaTextInput style={styles.input} placeholder={SAMPLE.name} />
        <Row>
          <TrivonaSwitch accessibilityLabel={SAMPLE.word} value={isOn} onValueChange={setOn} />
          <TrivonaSwitch accessibilityLabel={SAMPLE.name} value={!isOn} onValueChange={() => setOn(!isOn)} />
          <TrivonaLoading color={COLORS.primary.orange} />
        </Row>
      </Section>
      <Section title={`Row: ${page}`}>
        <TrivonaFlatList
          horizontal
          data={['1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '11', '12']}
          keyExtractor={(item) => item}
          snapToInterval={rw(312)}
          onMomentumScrollEnd={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x))}
          renderItem={({ item }) => (
            <TrivonaView style={styles.slide}>
              <TrivonaText style={text.itemTitle}>
                {SAMPLE.page} {item}
              </TrivonaText>
            </TrivonaView>
          )}
        />
        <LeftToRight style={styles.row}>
          {['left', 'centre', 'right'].map((word) => (
            <TrivonaText key={word} style={text.passive}>
              {word}
            </TrivonaText>
          ))}
        </LeftToRight>
      </Section>
      <Section title="Pull">
        <TrivonaScrollView
          style={styles.pull}
          refreshControl={<TrivonaRefreshControl refreshing={isBusy} onRefresh={refresh} />}
        >
          <TrivonaText style={text.passive}>{SAMPLE.text}</TrivonaText>
        </TrivonaScrollView>
      </Section>
      <Section title="Colours">
        {Object.entries(COLORS).map(([group, colours]) => (
          <TrivonaView key={group} style={styles.row}>
            {Object.entries(colours).map(([name, backgroundColor]) => (
              <TrivonaView key={name} style={[styles.swatch, { backgroundColor }]} />
            ))}
          </TrivonaView>
        ))}
      </Section>
      <TrivonaModal isVisible={isOpen}>
        <TrivonaView style={styles.page}>
          <TrivonaText style={[text.sectionTitle, text.alignStart]}>{SAMPLE.text}</TrivonaText>
          <TrivonaTouchableOpacity
            buttonType="gray"
            buttonEffect="default"
            buttonText={SAMPLE.word}
            onPress={() => setOpen(false)}
          />
        </TrivonaView>
      </TrivonaModal>
    </>
  );
}
