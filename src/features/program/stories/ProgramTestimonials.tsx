/*
 * Shows the words of other users as cards in a row that can be swiped. `StoriesRow` supplies the
 * stories and the carousel, and this component draws each card with the quote first, then the
 * name, the target and the stars. It uses the same stories as the photos but leaves their pictures
 * aside.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView, typography } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { StoriesRow } from './StoriesRow';

/**
 * A card takes 76% of the screen, so that a part of the next one shows. The 8 added to it is the
 * margin after each slide: a screen 400 wide gives 304 + 8 = 312.
 */
const { rh, rw, scwidth } = Responsive;
const text = typography();

/**
 * Every card gets these five stars; a story carries no rating. The numbers serve only as React
 * keys.
 */
const STARS = [1, 2, 3, 4, 5];

/**
 * The quote grows into spare height and so pushes the name and the target to the lower edge of the
 * card, however short the text is. The target may shrink, so a long one wraps instead of pushing
 * the stars out.
 */
const styles = StyleSheet.create({
  slide: {
    flex: 1,
    gap: rh(8),
    padding: rw(16),
    borderWidth: 4,
    borderRadius: rw(12),
    borderColor: COLORS.gray.g100,
  },
  quote: { flexGrow: 1, ...letters('Regular', 15, '#383838'), ...text.alignStart },
  rule: { height: 1, backgroundColor: '#e5e5e5' },
  name: { ...letters('Bold', 15, '#1C1C1C'), ...text.alignStart },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: rw(8) },
  target: { flexShrink: 1, ...letters('SemiBold', 13, COLORS.orange.o500), ...text.alignStart },
  stars: { flexDirection: 'row', gap: rw(2) },
});

interface TestimonialsProps {
  title?: string;
  showTitle?: boolean;
}

/** What people say about their programs. */
export const ProgramTestimonials = memo(({ title, showTitle }: TestimonialsProps) => (
  <StoriesRow
    title={title ?? translate('program.details.testimonials.title')}
    showTitle={showTitle}
    slideWidth={scwidth * 0.76 + 8}
  >
    {({ userName, target, userQuote }) => (
      <TrivonaView style={styles.slide}>
        <TrivonaText style={styles.quote}>{translate(userQuote)}</TrivonaText>
        <TrivonaView style={styles.rule} />
        <TrivonaText style={styles.name}>{translate(userName)}</TrivonaText>
        <TrivonaView style={styles.row}>
          <TrivonaText style={styles.target}>{translate(target)}</TrivonaText>
          <TrivonaView style={styles.stars}>
            {STARS.map((star) => (
              <SVG.FilledStarSVG key={star} width={rw(12)} height={rw(12)} fill={COLORS.primary.orange} />
            ))}
          </TrivonaView>
        </TrivonaView>
      </TrivonaView>
    )}
  </StoriesRow>
));
