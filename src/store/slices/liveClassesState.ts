import type { LiveClass } from '../../api/records';
import { type Changes, reducerOf, take, typesOf } from './reducer';

export interface ClassMark {
  id: string | number;
  status: string;
}

export interface LiveClassesState {
  classes?: { sessions?: LiveClass[] };
  classesStatus?: ClassMark[];
  endedClasses?: ClassMark[];
  classesReminders?: { id: string | number; date: string }[];
}

type Id = string | number;

/** One entry per class, the latest last. The number 5 and the text "5" count as two classes. */
const put = <Entry extends { id: Id }>(list: Entry[] | undefined, entry: Entry): Entry[] => [
  ...(list ?? []).filter(({ id }) => id !== entry.id),
  entry,
];

const changes = {
  SET_LIVE_CLASSES: take<LiveClassesState>()('classes', 'data'),
  SET_CLASS_LABEL_STATUS: (
    { classesStatus }: LiveClassesState,
    { data }: { data: { id: Id; status: string } },
  ) => ({ classesStatus: put(classesStatus, { id: data.id, status: data.status }) }),
  SET_ENDED_CLASSES: (
    { endedClasses }: LiveClassesState,
    { data }: { data: { id: Id; status: string } },
  ) => ({ endedClasses: put(endedClasses, { id: data.id, status: data.status }) }),
  SET_CLASS_REMINDER: (
    { classesReminders }: LiveClassesState,
    { data }: { data: { id: Id; date: string } },
  ) => ({ classesReminders: put(classesReminders, { id: data.id, date: data.date }) }),
  RESET_CLASSES_STATUS: () => ({ classesStatus: [] }),
  RESET_ALL_CLASSES: () => ({
    classes: [] as LiveClassesState['classes'],
    classesStatus: [],
    classesReminders: [],
    endedClasses: [],
  }),
} satisfies Changes<LiveClassesState>;

export type LiveClassesChanges = typeof changes;

export const LIVE_CLASSES_ACTION_TYPES = {
  ...typesOf(changes),
  LoginSucc: 'LoginSucc',
  Logout: 'Logout',
} as const;

export const liveClassesReducer = reducerOf(
  (): LiveClassesState => ({ classesStatus: [], classesReminders: [] }),
  changes,
  {
    Logout: () => ({}),
    // Labels and reminders belong to the user who set them.
    LoginSucc: (state) => ({ ...state, classesStatus: [], classesReminders: [] }),
  },
);
