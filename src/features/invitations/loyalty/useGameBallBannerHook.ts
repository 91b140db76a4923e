/*
 * Decides what a press on one of the placements does. The flag isGameBallInformationStepsHidden
 * lives in the global state and not in the hook, so confirming the explanation in one placement
 * lets the others open the rewards directly too.
 */
import { useState } from 'react';
import { services } from '../../../runtime/services';
import { openRewards } from '../../../services/loyalty/GameballManager';
import {
  setIsGameBallInformationStepsHidden,
  setIsGameBallRedDotIconHidden,
} from '../../../store/globalActions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';

export const GAME_BALL_BANNER_TYPE = { checkList: 'checkList', more: 'more', gift: 'gift' } as const;
export type GameBallBannerType = keyof typeof GAME_BALL_BANNER_TYPE;

/**
 * The event's name and its `type` parameter. 'more' and 'gift' share a name and differ only in the
 * type.
 */
const EVENTS = {
  checkList: ['Clickonchecklist', 'referfriend'],
  more: ['sendreferral', 'moresection'],
  gift: ['sendreferral', 'gifticon'],
} as const;

function follow(placement: GameBallBannerType): void {
  const [event, type] = EVENTS[placement];
  services.FacebookManager.event(event, { type });
  void openRewards();
}

/** The first press explains the rewards for inviting friends. Later ones open them directly. */
export function useGameBallBannerHook(placement: GameBallBannerType) {
  const [isExplaining, setExplaining] = useState(false);
  const press = () => {
    // Read at the time of the press and not while rendering, so a confirmation given in another
    // placement counts at once.
    const { isGameBallRedDotIconHidden, isGameBallInformationStepsHidden } = State.getGlobalState();
    if (placement === 'gift' && !isGameBallRedDotIconHidden)
      root.dispatch(setIsGameBallRedDotIconHidden(true));
    if (isGameBallInformationStepsHidden) follow(placement);
    else setExplaining(true);
  };
  // The flag is set only here. Someone who leaves the explanation unconfirmed gets it again at the
  // next press.
  const confirm = () => {
    root.dispatch(setIsGameBallInformationStepsHidden(true));
    setExplaining(false);
    follow(placement);
  };
  return { press, confirm, isExplaining };
}
