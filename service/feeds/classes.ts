/*
 * Turns a fixed timetable of live classes into the records that the app shows, in one language and
 * for one day. The table holds offsets from today instead of dates, so the same classes come up
 * again whatever day it is. `createClasses` keeps no state and reads no clock: the caller passes
 * in the day and a function that finds a class's bookings.
 */
import type { LiveClass } from '../../src/api/records';
import type { Account } from '../accounts/account';
import { addDays } from '../accounts/days';
import { type Language, say, type Words } from '../words';

interface Class {
  /**
   * Unique, because bookings are kept by it. The record and the booking key use it as a string, so
   * 12 becomes "12".
   */
  id: number;
  /**
   * Names the files of the class: "yoga" gives `l/yoga.jpg` for both pictures and `l/yoga.mp4`.
   */
  key: string;
  name: Words;
  about: Words;
  type: Words;
  target: Words;
  /**
   * Minutes: the yoga class, half an hour by its description, has 30.
   */
  length: number;
  tools: string[];
  /** Days from today, and local time. */
  inDays: number;
  time: string;
  allDay?: boolean;
  isFree?: boolean;
  /**
   * Where the count of participants starts. Booked accounts are added to it, so yoga with 5 and
   * two bookings shows 7.
   */
  users: number;
}

const CLASSES: readonly Class[] = [
  {
    id: 12,
    key: 'yoga',
    name: ['Evening yoga', 'يوجا المساء'],
    about: ['Half an hour to calm down and loosen up.', 'نصف ساعة للهدوء وفك العضلات.'],
    type: ['Flexibility', 'مرونة'],
    target: ['Back', 'الظهر'],
    length: 30,
    tools: ['Yoga mat'],
    inDays: 0,
    time: '18:00',
    isFree: true,
    users: 5,
  },
  {
    id: 13,
    key: 'cardio',
    name: ['Cardio party', 'حفلة كارديو'],
    about: ['Music, jumps and a lot of sweat.', 'موسيقى وقفز وعرق كثير.'],
    type: ['Cardio', 'كارديو'],
    target: ['Whole body', 'الجسم كله'],
    length: 25,
    tools: ['No Equipment'],
    inDays: 1,
    time: '19:30',
    users: 134,
  },
  {
    id: 14,
    key: 'stretch',
    name: ['Morning stretch', 'إطالة الصباح'],
    about: ['Join at any time of the day.', 'انضم في أي وقت من اليوم.'],
    type: ['Flexibility', 'مرونة'],
    target: ['Whole body', 'الجسم كله'],
    length: 15,
    tools: ['No Equipment'],
    inDays: 2,
    time: '00:00',
    allDay: true,
    isFree: true,
    users: 48,
  },
  {
    id: 15,
    key: 'strength',
    name: ['Dumbbell strength', 'قوة بالدمبل'],
    about: ['Arms and shoulders with one pair of dumbbells.', 'الذراعان والأكتاف بزوج دمبل واحد.'],
    type: ['Strength', 'قوة'],
    target: ['Arms', 'الذراعان'],
    length: 35,
    tools: ['Dumbbells'],
    inDays: 4,
    time: '20:00',
    users: 61,
  },
];

/**
 * Shared by all classes. The ids in the answer are positions counted from 1, so a new question
 * belongs at the end if the others are to keep theirs.
 */
const FAQ: readonly [Words, Words][] = [
  [
    ['Do I have to be on time?', 'هل يجب أن أحضر في الموعد؟'],
    ['You can join until the class ends.', 'يمكنك الانضمام حتى تنتهي الحصة.'],
  ],
];

/** `today` is the local day of the user who asks. */
export const createClasses = (
  language: Language,
  today: string,
  booked: (id: string) => Set<Account>,
): LiveClass[] =>
  CLASSES.map(
    ({ id, key, name, about, type, target, length, tools, inDays, time, allDay, isFree, users }) => ({
      id: String(id),
      key,
      name: say(name, language),
      description: say(about, language),
      type: say(type, language),
      length,
      tools,
      useful_for: [say(target, language)],
      Faqs: FAQ.map(([question, answer], i) => ({
        id: i + 1,
        question: say(question, language),
        answer: say(answer, language),
      })),
      banner: `l/${key}.jpg`,
      wall_pic: `l/${key}.jpg`,
      video: `l/${key}.mp4`,
      date: addDays(today, inDays),
      time,
      // The schedule's first day is today.
      day: inDays + 1,
      week: 1,
      allDay: Boolean(allDay),
      ...(allDay && { actual_day: inDays + 1 }),
      isFree: Boolean(isFree),
      usersCount: users + booked(String(id)).size,
    }),
  );
