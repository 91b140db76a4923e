/*
 * Lists the dishes that could take the place of a meal in a popup, one pressable row per dish with
 * picture, name, energy and chevron. It keeps no state: the caller decides through `show` whether
 * the popup is open and supplies the dishes. A press goes straight to `onPick` with the whole
 * dish, and closing goes to `onClose`. MealDetails uses it with the state and handlers from
 * `useMealDetails`.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import type { MealElement } from '../../../api/records';
import { Dict, translate } from '../../../i18n';
import { direction } from '../../../platform/direction';
import { COLORS, PopupContainer, Responsive, TrivonaImage, TrivonaText, TrivonaView } from '../../../ui';
import { IMAGES } from '../../../ui/assets';
import { letters } from '../../../ui/components';
import { Pressing } from '../../../ui/components/Pressing';
import { Separator } from '../../../widgets/basics';
import { ImageCombo } from '../../../widgets/placeholders';
import { energyLine } from './alternatives';

const { rh, rw } = Responsive;

/**
 * `turned` mirrors the chevron horizontally and is added for right-to-left languages, because
 * flexbox swaps the order of a row but doesn't flip the image itself.
 */
const styles = StyleSheet.create({
  title: letters('Bold', 20, COLORS.text.t900),
  rows: { paddingHorizontal: rw(16), paddingBottom: rh(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(12), paddingVertical: rh(12) },
  picture: { width: rw(100), height: rh(90), minHeight: 0 },
  texts: { flex: 1, gap: rh(4) },
  name: { ...letters('Bold', 16, COLORS.text.t900), textAlign: 'left' },
  figures: { ...letters('Regular', 13, COLORS.text.t500), textAlign: 'left' },
  chevron: { width: rw(24), height: rw(24), opacity: 0.3 },
  turned: { transform: [{ scaleX: -1 }] },
});

interface MealAlternativesProps {
  show: boolean;
  /**
   * The order here is the order shown. A dish's name is its React key, with the position standing
   * in when there is none, so names should differ within one list.
   */
  alternatives: MealElement[];
  onClose: () => void;
  /**
   * The row doesn't call `onClose` itself, so whoever handles the pick also decides when the popup
   * closes.
   */
  onPick: (alternative: MealElement) => void;
}

export function MealAlternatives({ alternatives, onPick, ...props }: MealAlternativesProps) {
  return (
    <PopupContainer
      show={props.show}
      title={translate('Nutrition.alternativeMealPopup.title', true)}
      subTitle={translate('Nutrition.alternativeMealPopup.subTitle')}
      titleStyle={styles.title}
      togglePopup={props.onClose}
    >
      <TrivonaView style={styles.rows}>
        {alternatives.map((alternative, place) => (
          <Fragment key={alternative.name ?? place}>
            {place > 0 && <Separator />}
            <Pressing testID="alternative" style={styles.row} onPress={() => onPick(alternative)}>
              <ImageCombo src={alternative.image && Dict.Image(alternative.image)} style={styles.picture} />
              <TrivonaView style={styles.texts}>
                <TrivonaText testID="name" style={styles.name}>
                  {alternative.name}
                </TrivonaText>
                <TrivonaText style={styles.figures}>{energyLine(alternative)}</TrivonaText>
              </TrivonaView>
              <TrivonaImage
                source={IMAGES.chevronRightGray}
                style={[styles.chevron, direction.isRightToLeft() && styles.turned]}
              />
            </Pressing>
          </Fragment>
        ))}
      </TrivonaView>
    </PopupContainer>
  );
}
