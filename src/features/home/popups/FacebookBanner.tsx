/*
 * Shows a banner that leads to the Facebook group, if two independent checks pass. `isOffered`
 * judges the user and the configuration from the store, and an effect asks the device once whether
 * it can open the address. Pressing the banner opens the group and records that in the store.
 */
import { use, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { settings } from '../../../api/settings';
import { translate } from '../../../i18n';
import { canOpenAddress } from '../../../platform/links';
import { facebookBannerStatus } from '../../../store/actions';
import { getConfigValue } from '../../../store/ExperimentFlags';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import {
  CardContainer,
  letters,
  openLink,
  Responsive,
  ThemeContext,
  TrivonaPressable,
  TrivonaText,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  card: { marginTop: rh(12), marginBottom: 0, borderRadius: rw(12), backgroundColor: '#1666d9' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rw(12),
    minHeight: rh(64),
    paddingHorizontal: rw(16),
    paddingVertical: rh(12),
  },
  text: { ...letters('SemiBold', 14, '#fff'), flex: 1, textAlign: 'left' },
  name: letters('Bold', 18, '#fff'),
});

/**
 * Only the status 'confirmed' hides the banner. After 'openned' it stays, so the user can return
 * to the group.
 */
const isOffered = (): boolean =>
  State.getFacebookBannerStatus() !== 'confirmed' &&
  State.isPremiumUser() &&
  State.getUserProgramType().toLowerCase() === 'home' &&
  !State.getUserJoinedFB() &&
  getConfigValue('app_config', 'home_config', 'show_fb_banner', false);

function open(): void {
  openLink(settings.facebookGroup);
  // Skips the dispatch when the status is already recorded. The spelling has to be the same in the
  // comparison and in the action.
  if (State.getFacebookBannerStatus() !== 'openned') root.dispatch(facebookBannerStatus('openned'));
}

/** Invites members to the service's Facebook group. */
export function FacebookBanner() {
  const { common } = use(ThemeContext);
  // The selector runs again after store changes, but the banner renders again only when the
  // boolean changes.
  const isDue = useSelector(isOffered);
  // Starts as false, so the banner doesn't flash up before the device has answered.
  const [canOpen, setCanOpen] = useState(false);
  useEffect(() => {
    // A failed check leaves `canOpen` false, so the banner stays hidden.
    canOpenAddress(settings.facebookGroup).then(setCanOpen, () => undefined);
  }, []);
  if (!isDue || !canOpen) return null;
  return (
    <CardContainer landing style={styles.card}>
      <TrivonaPressable accessibilityRole="link" style={styles.row} onPress={open}>
        <TrivonaText style={styles.text}>
          {`${translate('FacebookBanner.paragraph.part1')} `}
          <TrivonaText style={styles.name}>{translate('FacebookBanner.paragraph.part2')}</TrivonaText>
        </TrivonaText>
        <SVG.BackButtonSVG width={rw(20)} height={rw(20)} fill="#fff" style={common.reverse} />
      </TrivonaPressable>
    </CardContainer>
  );
}
