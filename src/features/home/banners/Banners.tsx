import { useLayoutEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { B2BBanners } from './B2BBanners';
import { TobrinSorvaldBanner } from './TobrinSorvaldBanner';

type BannerKind = 'b2b' | 'tobrinSorvaldChallenge' | '';

function chooseBanner(): BannerKind {
  if (!State.isUserHaveNewChallenges()) return '';
  if (State.isB2BUser()) return 'b2b';
  return State.getGlobalState().isHiddenTobrinChallengeBanner ? '' : 'tobrinSorvaldChallenge';
}

/** The banner for a coming challenge, if there is one for this user. */
export function Banners() {
  const challenges = useSelector(({ challengesState }: RootState) => challengesState);
  const isHidden = useSelector(({ globalState }: RootState) => globalState.isHiddenTobrinChallengeBanner);
  const [kind, setKind] = useState<BannerKind>('');
  // Not chosen again for a new day or a changed profile, so that a banner doesn't disappear while the user reads it.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the choice reads the store
  useLayoutEffect(() => {
    try {
      setKind(chooseBanner());
    } catch (error) {
      services.SentryManager.logError(error);
    }
  }, [challenges, isHidden]);
  if (kind === 'b2b') return <B2BBanners />;
  return kind ? <TobrinSorvaldBanner /> : null;
}
