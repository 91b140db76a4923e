/*
 * Renders a thousand rows, each with a card, picture, texts, checkbox, progress circle and button,
 * as a scrolling load for TrivonaFlatList. The list's data are bare row numbers, and a row works
 * out its picture, title, first tick and percentage from its own number. The tick is then local
 * state of the row, so pressing one checkbox leaves the list and the other rows alone.
 */
import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  CardContainer,
  CheckBox,
  GranCapsule,
  ImageWithCaching,
  LabelText,
  letters,
  NormalBtn,
  RealProgressCircle,
  Responsive,
  TrivonaFlatList,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { IMAGES } from '../../ui/assets';
import { sample } from './sample';

const { rh, rw } = Responsive;

const WORDS = sample(
  { title: 'تمرين الجزء العلوي', time: '25 دقيقة', done: 'خلص', open: 'تفاصيل' },
  { title: 'Upper body workout', time: '25 minutes', done: 'Done', open: 'Details' },
);
/**
 * Rows take the pictures in turn by remainder: row 5 gets 5 % 4 = 1, the dumbbell.
 */
const PICTURES = [IMAGES.salads, IMAGES.dumbbell, IMAGES.arm, IMAGES.waterBottle] as number[];
/**
 * Holds 0 to 999. The numbers are distinct, so String(row) can serve as the list key.
 */
const ROWS = Array.from({ length: 1000 }, (_, row) => row);

const styles = StyleSheet.create({
  list: { height: rh(700) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(12), padding: rw(12) },
  picture: { width: rw(72), height: rw(72), borderRadius: rw(12) },
  middle: { flex: 1, alignItems: 'flex-start', gap: rh(4) },
  title: letters('Bold', 15, '#383838'),
});

/** A row with about everything that a row of the app can contain. */
const HeavyRow = memo(({ row }: { row: number }) => {
  // The remainder counts only at mount: rows 0, 3 and 6 start ticked. A row that is unmounted and
  // mounted again starts from it anew.
  const [isDone, setDone] = useState(row % 3 === 0);
  // The percentage runs from 0 to 99 and then repeats, so row 142 shows 42.
  return (
    <CardContainer withShadow>
      <TrivonaView style={styles.row}>
        <ImageWithCaching source={PICTURES[row % PICTURES.length]} style={styles.picture} />
        <TrivonaView style={styles.middle}>
          <TrivonaText style={styles.title}>{`${WORDS.title} ${row + 1}`}</TrivonaText>
          <GranCapsule text={WORDS.time} />
          <CheckBox checked={isDone} label={WORDS.done} onCheck={() => setDone(!isDone)} />
        </TrivonaView>
        <TrivonaView style={styles.middle}>
          <RealProgressCircle percentage={row % 100} showsText style={{ size: 48, thickness: 4 }} />
          <LabelText text={WORDS.time} />
          <NormalBtn text={WORDS.open} />
        </TrivonaView>
      </TrivonaView>
    </CardContainer>
  );
});

/** A thousand heavy rows, to see and measure how they scroll. */
export const ListPart = () => (
  <TrivonaFlatList
    testID="rows"
    style={styles.list}
    data={ROWS}
    keyExtractor={String}
    renderItem={({ item }) => <HeavyRow row={item} />}
  />
);
