import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { photoCardKey } from '../../../helpers/progressPhotos';
import { getDataFromLocalStorage, setDataToLocalStorage } from '../../../store/localStorage';
import { State } from '../../../store/state';
import { useIsInFront } from '../../../ui';

const CARDS = ['upload', 'success'] as const;
type CardName = (typeof CARDS)[number];

/** Which cards about the progress photo the user has closed on this phone. Until that is read, both count as closed. */
export function useClosedCards() {
  // A new photo brings the second card back, so this is read again on return.
  const isInFront = useIsInFront();
  const [closed, setClosed] = useState<Record<CardName, boolean>>({ upload: true, success: true });
  const isLoading = useSelector(() => Boolean(State.getBusy2()));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each load may have brought other photos
  useEffect(() => {
    if (!isInFront) return undefined;
    let isOver = false;
    for (const card of CARDS)
      getDataFromLocalStorage(photoCardKey(card)).then(
        (value) => !isOver && setClosed((now) => ({ ...now, [card]: value === true })),
        // If it can't be read, the card stays closed.
        () => undefined,
      );
    return () => {
      isOver = true;
    };
  }, [isLoading, isInFront]);

  const close = (card: CardName) => {
    setClosed((now) => ({ ...now, [card]: true }));
    setDataToLocalStorage(photoCardKey(card), true).catch(() => undefined);
  };
  return { closed, close };
}
