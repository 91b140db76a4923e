import { StyleSheet } from 'react-native';
import { settings } from '../../../api/settings';
import { type TextKey, translate } from '../../../i18n';
import type { EventName } from '../../../runtime/events';
import { services } from '../../../runtime/services';
import { AppColors, COLORS, openLink, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { letters } from '../../../ui/components/letters';

const { rh, rw } = Responsive;

// As small as can still be read.
const text = { ...letters('Regular', 12, COLORS.text.t500), textAlign: 'center' } as const;

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingVertical: rh(8), paddingHorizontal: rw(16) },
  // Overlaps the line above, since both make up one sentence.
  row: { flexDirection: 'row-reverse', alignItems: 'center', gap: rw(4), marginTop: -8 },
  text,
  link: {
    ...text,
    paddingVertical: 12,
    color: AppColors.pumpkinOrange,
    textDecorationLine: 'underline',
  },
});

interface PageLinkProps {
  title: TextKey;
  event: EventName;
  /** Path on the service's public site. */
  page: string;
}

const PageLink = ({ title, event, page }: PageLinkProps) => (
  <TrivonaText
    accessibilityRole="link"
    style={styles.link}
    onPress={() => {
      services.FacebookManager.event(event);
      openLink(settings.site + page);
    }}
  >
    {translate(title)}
  </TrivonaText>
);

/** Links to what the user agrees to by signing up. */
export const TermsAndConditionsLink = () => (
  <TrivonaView style={styles.box}>
    <TrivonaText style={styles.text}>{translate('TermsAndConditionsLink.title', true)}</TrivonaText>
    <TrivonaView style={styles.row}>
      <PageLink
        title="TermsAndConditionsLink.usingConditions"
        event="Checkttermsandconditions"
        page="termsandconditions"
      />
      <TrivonaText style={styles.text}>{translate('TermsAndConditionsLink.and')}</TrivonaText>
      <PageLink title="TermsAndConditionsLink.privacyRules" event="Checkprivacypolicy" page="privacy" />
    </TrivonaView>
  </TrivonaView>
);
