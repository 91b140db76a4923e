/*
 * Hands the hook's picture and actions to the shared frame; the hook gives no close action before
 * the first opening, so the close button is missing until then.
 */
import { translate } from '../../../i18n';
import { ClosableBanner } from './ClosableBanner';
import { useTobrinSorvaldBannerHook } from './useTobrinSorvaldBannerHook';

/** Invites to the public figure's challenge. */
export function TobrinSorvaldBanner() {
  const { picture, open, close } = useTobrinSorvaldBannerHook();
  return (
    <ClosableBanner
      picture={picture}
      isFull
      label={translate('tobrin.banner')}
      closeSize={20}
      closeColor="#fff"
      onPress={open}
      onClose={close}
    />
  );
}
