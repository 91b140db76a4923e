interface Situation {
  status?: string;
  /** The user has watched the class. */
  isEnded: boolean;
  hasReminder: boolean;
  isToday: boolean;
  /** On the card, which shows less than the details of the class. */
  cardView?: boolean;
}

export type ClassAction = 'reminder' | 'register' | 'ended' | 'join';

/** What a class offers below its texts. A class that was watched can be watched again from its details. */
export function classAction(situation: Situation): ClassAction | undefined {
  const { status, isEnded, hasReminder, isToday, cardView } = situation;
  if (hasReminder && status !== 'live' && !isEnded) return 'reminder';
  if (status === 'waiting') return 'register';
  if (isToday && isEnded) return cardView ? 'ended' : 'join';
  return status === 'live' ? 'join' : undefined;
}
