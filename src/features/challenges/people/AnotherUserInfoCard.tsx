import { StyleSheet } from 'react-native';
import type { PublicUser } from '../../../api/endPoints/FeedCalls';
import { firstAndSecondName, imageURL } from '../../../helpers/challenges';
import { DateHelper } from '../../../helpers/DateHelper';
import { getIndianNumber, translate } from '../../../i18n';
import {
  CardContainer,
  COLORS,
  letters,
  type PictureSource,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { RoundedImage } from '../../../widgets/basics/RoundedImage';
import { RewardFigures } from '../../../widgets/rewards';

const { rh, rw } = Responsive;
const { alignStart } = typography();

const styles = StyleSheet.create({
  card: { gap: rh(16), marginBottom: 0, padding: rw(16), borderRadius: rw(12) },
  person: { flexDirection: 'row', alignItems: 'center', gap: rw(16) },
  picture: { width: rw(72), height: rw(72), borderRadius: rw(36), backgroundColor: COLORS.gray.g100 },
  texts: { flex: 1, gap: rh(2) },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: rw(8) },
  name: { flexShrink: 1, ...letters('Bold', 18, COLORS.text.t900), ...alignStart },
  mark: { width: rw(52), height: rw(18) },
  line: { ...letters('Regular', 13, COLORS.text.t500), ...alignStart },
  about: { ...letters('Regular', 15, COLORS.text.t700), ...alignStart },
});

/** The actions that keep up a week of workouts, and of meals. */
const STREAKS = [5, 6];

/** Another member, as everybody may see them. */
export function AnotherUserInfoCard({ user }: { user: PublicUser }) {
  const { name, profile_pic, createdAt, description, extra } = user;
  const streaks = STREAKS.reduce((sum, action) => sum + Number(extra?.actions?.[action] ?? 0), 0);
  return (
    <CardContainer withShadow style={styles.card}>
      <TrivonaView style={styles.person}>
        <RoundedImage
          resizeMode="cover"
          source={profile_pic ? { uri: imageURL(profile_pic) } : undefined}
          imageStyle={styles.picture}
        />
        <TrivonaView style={styles.texts}>
          {Boolean(name) && (
            <TrivonaView style={styles.nameRow}>
              <TrivonaText accessibilityRole="header" numberOfLines={1} style={styles.name}>
                {firstAndSecondName(name)}
              </TrivonaText>
              <TrivonaImage
                source={IMAGES.plusGolden as PictureSource}
                resizeMode="contain"
                style={styles.mark}
              />
            </TrivonaView>
          )}
          {Boolean(createdAt) && (
            <TrivonaText style={styles.line}>
              {`${translate('user.account.createdAt')}  ${getIndianNumber(DateHelper.getDuration(createdAt, Date.now()))}`}
            </TrivonaText>
          )}
        </TrivonaView>
      </TrivonaView>
      {Boolean(description) && <TrivonaText style={styles.about}>{description}</TrivonaText>}
      <RewardFigures level={extra?.level_id ?? 0} badges={extra?.badges?.length ?? 0} streaks={streaks} />
    </CardContainer>
  );
}
