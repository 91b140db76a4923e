import { use } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import {
  Accordion,
  COLORS,
  letters,
  NewResponsive,
  PageSheetModal,
  ThemeContext,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
  WindowTitle,
} from '../../../ui';
import { IMAGES, SVG } from '../../../ui/assets';
import { Separator } from '../../../widgets/basics';
import { useWeightLoggingPerformanceInfoModelHooks } from './useWeightLoggingPerformanceInfoModelHooks';

const { rh, rw } = NewResponsive;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(8),
    minHeight: 48,
    paddingHorizontal: rw(16),
    backgroundColor: COLORS.orange.o50,
  },
  pressed: { opacity: 0.6 },
  rowText: { ...letters('SemiBold', 14, COLORS.gray.g800), flex: 1, textAlign: 'left' },
  sheet: { gap: rh(16), paddingHorizontal: rw(16), paddingBottom: rh(24) },
  picture: { alignSelf: 'center', width: rw(308), height: rh(184) },
  header: { ...letters('Bold', 22, COLORS.gray.g900), textAlign: 'center' },
  subHeader: { ...letters('Regular', 15, COLORS.gray.g700), textAlign: 'center' },
  heading: { ...letters('Bold', 17, COLORS.gray.g900), textAlign: 'left' },
  question: { borderColor: COLORS.gray.g200 },
});

/** A button, and the sheet that it opens to explain the heat map. */
export function WeightLoggingPerformanceInfoModel() {
  const { common } = use(ThemeContext);
  const { display, onInfoPress, onCloseModel, data } = useWeightLoggingPerformanceInfoModelHooks();
  return (
    <>
      <TrivonaPressable
        accessibilityRole="button"
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        onPress={onInfoPress}
      >
        <SVG.InfoCircle width={rw(20)} height={rw(20)} fill={COLORS.orange.o700} />
        <TrivonaText style={styles.rowText}>
          {translate('weightLoggingEntryPoint.info.text', true)}
        </TrivonaText>
        <TrivonaView style={common.reverse}>
          <SVG.ArrowLeftSmallIcon width={rw(20)} height={rw(20)} fill={COLORS.gray.g600} />
        </TrivonaView>
      </TrivonaPressable>
      <PageSheetModal show={display} togglePopup={onCloseModel} previousScreenBar>
        <TrivonaView style={styles.sheet}>
          <TrivonaImage
            source={(State.getUserGender() === 'male' ? IMAGES.MaleMuscle : IMAGES.FemaleMuscle) as number}
            resizeMode="contain"
            style={styles.picture}
          />
          <WindowTitle style={styles.header}>{translate(data.header)}</WindowTitle>
          <TrivonaText style={styles.subHeader}>{translate(data.subHeader)}</TrivonaText>
          <Separator />
          <TrivonaText accessibilityRole="header" style={styles.heading}>
            {translate(data.FAQ)}
          </TrivonaText>
          {data.questions.map(({ id, title, content }) => (
            <Accordion
              key={id}
              title={translate(title)}
              content={translate(content)}
              borderColorAccordionContainer
              containerStyle={styles.question}
            />
          ))}
        </TrivonaView>
      </PageSheetModal>
    </>
  );
}
