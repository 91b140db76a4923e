/*
 * Turns a public user into the props of PersonCard. Fields may be missing, as the user is an empty
 * object until it has loaded: level and badges then count as 0, and there is no picture address.
 */
import { StyleSheet } from 'react-native';
import type { PublicUser } from '../../../api/endPoints/FeedCalls';
import { firstAndSecondName, imageURL } from '../../../helpers/challenges';
import { DateHelper } from '../../../helpers/DateHelper';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import { Responsive, TrivonaImage, TrivonaText } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { PersonCard, personLine } from '../../../widgets/people';

const { rw } = Responsive;

const styles = StyleSheet.create({ mark: { width: rw(52), height: rw(18) } });

export function AnotherUserInfoCard({ user }: { user: PublicUser }) {
  // Without createdAt the line is left out, so no duration is worked out from a missing date. The
  // golden mark doesn't depend on the user's data.
  const { name, profile_pic, createdAt, description, extra } = user;
  return (
    <PersonCard
      picture={profile_pic ? { uri: imageURL(profile_pic) } : undefined}
      name={firstAndSecondName(name)}
      tag={<TrivonaImage source={IMAGES.plusGolden} resizeMode="contain" style={styles.mark} />}
      line={
        Boolean(createdAt) && (
          <TrivonaText style={personLine}>
            {`${translate('user.account.createdAt')} ${DateHelper.getDuration(createdAt, Date.now())}`}
          </TrivonaText>
        )
      }
      about={description}
      level={extra?.level_id ?? 0}
      badges={extra?.badges?.length ?? 0}
      streaks={State.streaksIn(extra?.actions)}
    />
  );
}
