import type { User, UserInfo } from '../../api/records';
import { type HeldInfo, holdAnswer, release } from '../heldInfo';
import { State } from '../state';
import type { Dispatch } from '../types';

/** That a hint or a question was seen, and what the app counts by itself. */
const MARKS = [
  'acceptedInvite',
  'appTour',
  'boarding_list',
  'chatPressed',
  'checkListTour',
  'free_boarding_list',
  'hear_aboutus',
  'isHasWeightLoggingRecords',
  'joinedFB',
  'launchCount',
  'nut_tour_done',
  'seenActivationVideo',
  'seenMobileNumberPop',
  'seenOnboarding',
  'showNotificationsTask',
];
export const isMark = (field: string): boolean => MARKS.includes(field);

let saves = 0;
/** By field, the save that wrote it last. */
const lastSaves = new Map<string, number>();

const getHeld = (): HeldInfo => State.getAppState().heldInfo ?? {};
const setHeld = (dispatch: Dispatch, heldInfo: HeldInfo) =>
  dispatch({ type: 'RESET_STATE_VALUE', data: { key: 'heldInfo', resetValue: heldInfo } });

/**
 * Notes which fields of the profile are being saved, before the profile shows them. With `stays` they count whatever the
 * service says.
 */
export function beginSave(dispatch: Dispatch, info: UserInfo, stays: boolean) {
  saves += 1;
  const turn = saves;
  const profile = State.getUserInfo();
  const held = { ...getHeld() };
  for (const field of Object.keys(info)) {
    lastSaves.set(field, turn);
    if (stays) held[field] = { value: info[field] };
    else held[field] ??= { value: profile[field] };
  }
  setHeld(dispatch, held);
  /** Without those that a newer save has written. */
  const ownFields = () => Object.keys(info).filter((field) => lastSaves.get(field) === turn);
  return {
    accept: () => setHeld(dispatch, release(getHeld(), ownFields())),
    takeBack: () => dispatch({ type: 'TAKE_BACK_INFO', fields: ownFields() }),
  };
}

/** For a request that starts now: its answer must not bring back what has been changed since, or is being saved. */
export function rememberSaves(dispatch: Dispatch): (answer: User) => User {
  const known = saves;
  return (answer) => {
    const held = getHeld();
    if (Object.keys(held).length) setHeld(dispatch, holdAnswer(held, answer.info));
    const isCurrent = ([field]: [string, unknown]) =>
      !(field in held) && (lastSaves.get(field) ?? 0) <= known;
    return { ...answer, info: Object.fromEntries(Object.entries(answer.info ?? {}).filter(isCurrent)) };
  };
}
