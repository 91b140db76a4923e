/*
 * Draws the card that leads to the performance by muscle, inside a container that brings the title
 * and the header button. The header and the picture share one press handler, so both lead to the
 * same screen and send the same event. The gender is read from the store while rendering and not
 * through a subscription, so a changed gender shows with the card's next render.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import { AppColors, NewResponsive, TrivonaImage, TrivonaPressable } from '../../../ui';
import { IMAGES } from '../../../ui/assets';
import type { ScreenNavigation } from '../../../widgets/screen';
import { MetricWidgetContainer } from '../../../widgets/tracking';

const { rh, rw } = NewResponsive;

const styles = StyleSheet.create({
  pill: { backgroundColor: 'transparent' },
  picture: { alignSelf: 'center', width: rw(308), height: rh(184), marginTop: rh(15) },
});

/** Opens the performance by muscle. */
export function PerformanceCard({ navigation }: { navigation: ScreenNavigation }) {
  // Unlike the openers of `useCards`, this one navigates without asking for a network. The event
  // comes after `navigate`, so a call that throws isn't counted.
  const open = () => {
    navigation.navigate('WeightLoggingPerformance');
    services.FacebookManager.event('Expandwidget', { widgettype: 'WorkoutExpanded' });
  };
  // Any gender other than 'male', a missing one too, gives the female picture.
  return (
    <MetricWidgetContainer
      widgetId="weightLogging"
      title={translate('weightLoggingPerformance.headerTitle')}
      activateWidgetText={translate('Workouts.showMore')}
      ProgressContainerStyle={styles.pill}
      themeColor={AppColors.pumpkinOrange}
      arrowColor={AppColors.pumpkinOrange}
      onPress={open}
    >
      {/* Screen readers and keyboards use the header, which opens the same screen. */}
      <TrivonaPressable accessible={false} focusable={false} onPress={open}>
        <TrivonaImage
          source={(State.getUserGender() === 'male' ? IMAGES.MaleMuscle : IMAGES.FemaleMuscle) as number}
          resizeMode="contain"
          style={styles.picture}
        />
      </TrivonaPressable>
    </MetricWidgetContainer>
  );
}
