import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import {
  CardContainer,
  COLORS,
  letters,
  type PictureSource,
  Responsive,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../ui';
import { RoundedImage } from '../basics/RoundedImage';
import { RewardFigures, type RewardFiguresProps } from '../rewards';

const { rh, rw } = Responsive;
const { alignStart } = typography();

const styles = StyleSheet.create({
  card: { gap: rh(16), marginBottom: 0, padding: rw(16), borderRadius: rw(12) },
  person: { flexDirection: 'row', alignItems: 'center', gap: rw(16) },
  picture: { width: rw(66), height: rw(66), borderRadius: rw(33), backgroundColor: COLORS.gray.g100 },
  texts: { flex: 1, gap: rh(2) },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: rw(8) },
  name: { flexShrink: 1, ...letters('Bold', 18, COLORS.text.t900), ...alignStart },
  about: { ...letters('Regular', 15, COLORS.text.t700), ...alignStart },
});

/** For the line under the name. */
export const personLine = { ...letters('Regular', 13, COLORS.text.t500), ...alignStart };

interface PersonCardProps extends RewardFiguresProps {
  picture?: PictureSource;
  /** Lies on the picture. */
  badge?: ReactNode;
  name?: string;
  /** Stands beside the name. */
  tag?: ReactNode;
  line?: ReactNode;
  /** At the end of the row. */
  action?: ReactNode;
  /** What they say of themselves. */
  about?: string;
}

/** Who a member is, and what they have reached: the head of a profile. */
export function PersonCard({ picture, badge, name, tag, line, action, about, ...figures }: PersonCardProps) {
  return (
    <CardContainer withShadow style={styles.card}>
      <TrivonaView style={styles.person}>
        <TrivonaView>
          <RoundedImage resizeMode="cover" source={picture} imageStyle={styles.picture} />
          {badge}
        </TrivonaView>
        <TrivonaView style={styles.texts}>
          {Boolean(name || tag) && (
            <TrivonaView style={styles.nameRow}>
              {Boolean(name) && (
                <TrivonaText accessibilityRole="header" numberOfLines={1} style={styles.name}>
                  {name}
                </TrivonaText>
              )}
              {tag}
            </TrivonaView>
          )}
          {line}
        </TrivonaView>
        {action}
      </TrivonaView>
      {Boolean(about) && <TrivonaText style={styles.about}>{about}</TrivonaText>}
      <RewardFigures {...figures} />
    </CardContainer>
  );
}
