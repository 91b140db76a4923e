import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { getAllChallenges } from '../../../store/actions';
import { root } from '../../../store/root';
import type { RootState } from '../../../store/types';
import { AppColors, COLORS, letters, Responsive, TrivonaText, TrivonaView, typography } from '../../../ui';
import { BusyScreen } from '../../../widgets/screen';
import { CardsPager } from '../cards/CardsPager';
import { pageOf } from '../cards/pageOf';
import { Summary } from '../cards/Summary';
import { challengeSections } from './sections';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.gray.g50 },
  content: { gap: rh(24), paddingVertical: rh(16) },
  section: { gap: rh(12) },
  title: {
    ...letters('Bold', 18, COLORS.text.t900),
    ...typography().alignStart,
    paddingHorizontal: rw(16),
  },
});

/** Every challenge that the user has joined or can join. */
export function Challenges({ navigation }: ScreenProps<'Challenges'>) {
  const lists = useSelector(({ challengesState }: RootState) => challengesState);
  const [refreshing, setRefreshing] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: `challengeSections` reads the store's lists
  const sections = useMemo(challengeSections, [lists]);

  const refresh = () => {
    setRefreshing(true);
    void root.dispatch(getAllChallenges(() => setRefreshing(false)));
  };
  return (
    <BusyScreen
      disablePadding
      fluidHeader
      style={styles.page}
      navigation={navigation}
      title={translate('Challenges.list')}
      refreshEnabled
      refreshing={refreshing}
      refreshControlColor={AppColors.pumpkinOrange}
      onRefresh={refresh}
      contentContainerStyle={styles.content}
    >
      {sections.map(
        ({ title, challenges }) =>
          challenges.length > 0 && (
            <TrivonaView key={title} style={styles.section}>
              <TrivonaText accessibilityRole="header" style={styles.title}>
                {translate(title)}
              </TrivonaText>
              <CardsPager>
                {challenges.map((challenge) => (
                  <Summary
                    key={challenge.id}
                    data={challenge}
                    onPress={(...found) => navigation.navigate(...pageOf(challenge, ...found))}
                  />
                ))}
              </CardsPager>
            </TrivonaView>
          ),
      )}
    </BusyScreen>
  );
}
