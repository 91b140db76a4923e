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

/** The text style for `line`. */
export const personLine = { ...letters('Regular', 13, COLORS.text.t500), ...alignStart };

interface PersonCardProps extends RewardFiguresProps {
  picture?: PictureSource;
  /** Shown on the picture. */
  badge?: ReactNode;
  name?: string;
  /** Shown beside the name. */
  tag?: ReactNode;
  line?: ReactNode;
  /** Shown at the end of the row. */
  action?: ReactNode;
  /** What the members say about themselves. */
  about?: string;
}

/** The head of a profile: who the member is, and the level, badges and streaks. */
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
