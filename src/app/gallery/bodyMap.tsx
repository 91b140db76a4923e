/*
 * Shows the body map in three settings: a large one that turns and can be pressed, four small
 * disabled ones, and one that scales. Buttons choose the gender and the set of coloured muscles;
 * the gender also reaches the scaling map, while the small figures have their own.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { NewResponsive, TrivonaView } from '../../ui';
import { type BodySide, type MuscleColorEntry, MuscleId, MusclesPicker } from '../../widgets/bodyMap';
import { Row, Section, Show } from './Section';

const { rw } = NewResponsive;

/**
 * Two figures of 47% leave 6% of the row for the gap between them, so the four of SMALL stand in
 * two lines.
 */
const styles = StyleSheet.create({
  wide: { marginHorizontal: -rw(16) },
  small: { width: '47%' },
});

const LEVELS = { minColor: '#ADBEDF', lowColor: '#4A77CE', highColor: '#F4AA77', maxColor: '#FF6A05' };
/**
 * Keeps the order in which LEVELS is written, from the lowest colour to the highest.
 */
const HEAT = Object.values(LEVELS);

/**
 * Both ends of the gradient get the same colour, which makes it a plain one.
 */
const flat = (muscle_id: number, color: string): MuscleColorEntry => ({ muscle_id, colors: [color, color] });
/**
 * The keys are also the names on the buttons. For "all", the four colours go round: the muscle at
 * index 4 gets 4 % 4 = 0, the lowest colour again.
 */
const TRAINED: Record<string, MuscleColorEntry[]> = {
  none: [],
  one: [flat(MuscleId.quadriceps, LEVELS.maxColor)],
  all: Object.values(MuscleId).map((id, i) => flat(id, HEAT[i % HEAT.length])),
};

/**
 * The muscle serves as the key in the list, so each may appear only once.
 */
const SMALL: { gender: string; position: BodySide; muscle: number }[] = [
  { gender: 'male', position: 'front', muscle: MuscleId.chest },
  { gender: 'male', position: 'back', muscle: MuscleId.back },
  { gender: 'female', position: 'front', muscle: MuscleId.abs },
  { gender: 'female', position: 'back', muscle: MuscleId.glutes },
];

/** The body map without data, with one muscle and with all, for both genders; below, as it looks in the details. */
export function BodyMapPart() {
  const [gender, setGender] = useState('male');
  // Has to be a key of TRAINED. "none" gives an empty list and also turns minMaxColors into null,
  // so the map is seen without any levels.
  const [trained, setTrained] = useState('all');
  // The id of the muscle pressed last, shown in the section's title as proof that the press
  // arrived.
  const [opened, setOpened] = useState('');
  return (
    <>
      <Section title={`MusclesPicker ${opened}`}>
        <Row>
          {['male', 'female'].map((name) => (
            <Show key={name} name={name} onPress={() => setGender(name)} />
          ))}
          {Object.keys(TRAINED).map((name) => (
            <Show key={name} name={name} onPress={() => setTrained(name)} />
          ))}
        </Row>
        <TrivonaView style={styles.wide}>
          <MusclesPicker
            position="front"
            gender={gender}
            defaultScale={0.95}
            muscles={TRAINED[trained]}
            minMaxColors={trained === 'none' ? null : LEVELS}
            enableActiveBar
            enableRotation
            goToMuscleDetails={({ id }) => setOpened(id)}
          />
        </TrivonaView>
      </Section>
      <Section title="disabled">
        <Row>
          {SMALL.map(({ muscle, ...figure }) => (
            <TrivonaView key={muscle} style={styles.small}>
              <MusclesPicker
                {...figure}
                disabled
                hideFooter
                defaultScale={0.52}
                disabledMuscles={[{ muscle_id: muscle, colors: [LEVELS.highColor, LEVELS.maxColor] }]}
              />
            </TrivonaView>
          ))}
        </Row>
      </Section>
      <Section title="enableScale">
        <MusclesPicker
          position="back"
          gender={gender}
          defaultScale={0.5}
          enableScale
          enableRotation
          hideFooter
        />
      </Section>
    </>
  );
}
