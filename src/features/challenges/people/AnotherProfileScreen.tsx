/*
 * Shows another user's card and badges, loaded by the userId of the route. useNewest gives the
 * answer, which has three cases: undefined shows the refresh spinner, null shows NotLoaded, and a
 * user fills the card. Pulling down and the retry button both go through refresh().
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { badgeOf, badgePicture } from '../../../helpers/badges';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { getUserPublicInfo } from '../../../store/actions';
import {
  COLORS,
  letters,
  Responsive,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { NotLoaded } from '../../../widgets/placeholders';
import { Achievement } from '../../../widgets/rewards';
import { Screen } from '../../../widgets/screen';
import { useNewest } from '../../../widgets/useNewest';
import { AnotherUserInfoCard } from './AnotherUserInfoCard';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.gray.g50 },
  content: { gap: rh(24), paddingVertical: rh(16) },
  card: { paddingHorizontal: rw(16) },
  badges: { gap: rh(12) },
  title: {
    ...letters('Bold', 18, COLORS.text.t900),
    ...typography().alignStart,
    paddingHorizontal: rw(16),
  },
  row: { gap: rw(12), paddingHorizontal: rw(16) },
});

/**
 * The pictures of these badges, in the form for the viewer's own gender. Badges that the app doesn't know are left out.
 */
const picturesOf = (badges: (number | string)[] = []) =>
  badges.flatMap((id) => {
    // An id without a badge yields an empty list, which flatMap removes: of three ids with one
    // unknown, two pictures remain. If none remain, the heading is left out as well.
    const badge = badgeOf(id);
    return badge ? [{ id: badge.id, icon: badgePicture(badge) }] : [];
  });

export function AnotherProfileScreen({ navigation, route }: ScreenProps<'AnotherProfileScreen'>) {
  const userId = route.params?.userId;
  // The id, as text, is the key of the request. Without an id nothing is fetched.
  const { answer, reload } = useNewest(String(userId), async () =>
    userId === undefined ? undefined : getUserPublicInfo(userId),
  );
  const [isPulled, setPulled] = useState(false);
  const refresh = async () => {
    // Set before the reload, so that the spinner shows although an older answer is still there,
    // and NotLoaded is hidden while a retry runs.
    setPulled(true);
    await reload();
    setPulled(false);
  };
  // The empty object lets the card be drawn before the answer arrives and after a failure.
  const user = answer ?? {};
  const pictures = picturesOf(user.extra?.badges);
  return (
    <Screen
      disableLoading
      disablePadding
      fluidHeader
      style={styles.page}
      navigation={navigation}
      refreshEnabled
      refreshing={isPulled || answer === undefined}
      onRefresh={refresh}
      contentContainerStyle={styles.content}
    >
      <TrivonaView style={styles.card}>
        <AnotherUserInfoCard user={user} />
        {answer === null && !isPulled && <NotLoaded onRetry={() => void refresh()} />}
      </TrivonaView>
      {pictures.length > 0 && (
        <TrivonaView style={styles.badges}>
          <TrivonaText accessibilityRole="header" style={styles.title}>
            {translate('AchievementCard.title')}
          </TrivonaText>
          <TrivonaScrollView horizontal contentContainerStyle={styles.row}>
            {pictures.map(({ id, icon }) => (
              <Achievement key={id} achievement={{ icon, active: true }} />
            ))}
          </TrivonaScrollView>
        </TrivonaView>
      )}
    </Screen>
  );
}
