/*
 * Shows what can be used in place of one ingredient, as a popup of names with their amounts. The
 * rows can't be pressed: they inform the cook and leave the recipe as it is. `alternativesOf`
 * derives the entries from the line on each render, and `BottomContent` owns both the line and the
 * visibility.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import type { IngredientLine } from '../../../../api/records';
import { translate } from '../../../../i18n';
import {
  COLORS,
  GranCapsule,
  letters,
  PopupContainer,
  Responsive,
  TrivonaText,
  TrivonaView,
} from '../../../../ui';
import { Separator } from '../../../../widgets/basics';
import { alternativesOf } from './amounts';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  rows: { paddingHorizontal: rw(16), paddingBottom: rh(16) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rw(12),
    minHeight: rh(56),
  },
  name: { flex: 1, ...letters('SemiBold', 16, COLORS.text.t900), textAlign: 'left' },
  amount: { backgroundColor: COLORS.orange.o50 },
  amountText: letters('Bold', 15, COLORS.orange.o700),
});

interface IngredientAlternativesProps {
  show: boolean;
  line: IngredientLine;
  onClose: () => void;
}

/**
 * The name is the key of a row, so it should occur once per line. An entry whose `gran` is empty
 * has no capsule, and its name then takes the full width. Separators stand between rows: three
 * entries have two.
 */
export const IngredientAlternatives = ({ show, line, onClose }: IngredientAlternativesProps) => (
  <PopupContainer show={show} title={translate('meal.details.change.meal.option.text')} togglePopup={onClose}>
    <TrivonaView style={styles.rows}>
      {alternativesOf(line).map(({ name, gran }, place) => (
        <Fragment key={name}>
          {place > 0 && <Separator />}
          <TrivonaView style={styles.row}>
            <TrivonaText style={styles.name}>{name}</TrivonaText>
            {gran !== '' && (
              <GranCapsule text={gran} containerStyle={styles.amount} textStyle={styles.amountText} />
            )}
          </TrivonaView>
        </Fragment>
      ))}
    </TrivonaView>
  </PopupContainer>
);
