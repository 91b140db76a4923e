/*
 * Draws a row of five stars and, for a low rating, a text field below it. The rating belongs to
 * the parent: a press reports the number through `getRating`, and the stars change when the new
 * `rating` comes back. The text is kept here and also reported with each change.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { COLORS, Responsive, TrivonaPressable, TrivonaTextInput, TrivonaView } from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { letters } from '../../ui/components/letters';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', alignSelf: 'stretch' },
  star: { padding: rw(6) },
  pressed: { transform: [{ scale: 1.2 }] },
  field: {
    ...letters('Regular', 15, COLORS.text.t900),
    alignSelf: 'stretch',
    height: rh(96),
    marginTop: rh(16),
    padding: rw(12),
    borderRadius: rw(12),
    backgroundColor: COLORS.gray.g100,
    textAlignVertical: 'top',
  },
});

/**
 * A star is filled up to the rating but checked only if it equals it. With 3, the first three are
 * yellow and a screen reader finds the third chosen; with 0, none is.
 */
const STARS = [1, 2, 3, 4, 5];

interface RatingStarsProps {
  /** Filled stars, 0 to 5. */
  rating: number;
  /** The initial text of the field. Later changes are ignored. */
  userFeedback?: string;
  /**
   * Without it, a press changes nothing, since the stars follow the prop.
   */
  getRating?: (rating: number) => void;
  getFeedback?: (text: string) => void;
}

/** Five stars. Users who give three or fewer are asked for the reason. */
export function RatingStars({ rating, userFeedback = '', getRating, getFeedback }: RatingStarsProps) {
  // Kept outside the field, which is drawn for ratings of 1 to 3 only. A user who goes from 2 to 5
  // stars and back to 2 finds the text again.
  const [text, setText] = useState(userFeedback);
  return (
    <>
      <TrivonaView role="radiogroup" style={styles.row}>
        {STARS.map((star) => (
          <TrivonaPressable
            key={star}
            role="radio"
            aria-checked={star === rating}
            aria-label={`${star} / 5`}
            style={({ pressed }) => [styles.star, pressed && styles.pressed]}
            onPress={() => getRating?.(star)}
          >
            <SVG.FilledStarSVG
              width={rw(40)}
              height={rw(40)}
              fill={star <= rating ? COLORS.secondary.yellow : COLORS.gray.g200}
            />
          </TrivonaPressable>
        ))}
      </TrivonaView>
      {rating >= 1 && rating <= 3 && (
        <TrivonaTextInput
          multiline
          autoCorrect={false}
          placeholder={translate('rateApp.feedback')}
          style={styles.field}
          value={text}
          onChangeText={(next) => {
            // Feeds the field, whose `value` is this state. Without it, typed letters would not
            // stay.
            setText(next);
            // Gives the parent its copy, which is what it can send later.
            getFeedback?.(next);
          }}
        />
      )}
    </>
  );
}
