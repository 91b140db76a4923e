import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getDataFromLocalStorage, setDataToLocalStorage, userKey } from '../../../store/localStorage';
import { State } from '../../../store/state';

/** The screen of the photos opens the second one again with each new photo. */
const CARDS = { upload: 'weeklyImageUploadCard', success: 'weeklyImageUploadCardSuccess' };
type CardName = keyof typeof CARDS;

const keyOf = (card: CardName) => userKey(CARDS[card], State.getUser().id);

/** Which of the photo's cards the user has closed on this phone; until that is read, both are. */
export function useClosedCards() {
  const [closed, setClosed] = useState<Record<CardName, boolean>>({ upload: true, success: true });
  const isLoading = useSelector(() => Boolean(State.getBusy2()));
  useEffect(() => {
    if (isLoading) return undefined;
    let isOver = false;
    for (const card of Object.keys(CARDS) as CardName[])
      getDataFromLocalStorage(keyOf(card)).then(
        (value) => !isOver && setClosed((now) => ({ ...now, [card]: value === true })),
        // Unreadable: it stays closed.
        () => undefined,
      );
    return () => {
      isOver = true;
    };
  }, [isLoading]);

  const close = (card: CardName) => {
    setClosed((now) => ({ ...now, [card]: true }));
    setDataToLocalStorage(keyOf(card), true).catch(() => undefined);
  };
  return { closed, close };
}
