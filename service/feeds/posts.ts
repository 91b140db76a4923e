/*
 * Makes the home tab's posts from a fixed list of videos and articles. An entry holds its texts in
 * several wordings and its age in days; `createHomePosts` picks the wording and works out the date
 * when it is asked. Videos are written through `video`, which derives file names and age from a
 * few arguments, while articles are written out in full. The answer carries just the first
 * paragraph of an article as its summary.
 */
import type { Post } from '../../src/api/records';
import { date } from '../../src/platform/dates';
import { type Language, say, type Words } from '../words';

interface HomePost {
  id: number;
  type: 'Video' | 'Article' | 'ActivationVideo';
  /**
   * English first, then Arabic. Some titles have a second Arabic wording in third place.
   */
  title: Words;
  thumb: string;
  /**
   * Videos have it and articles don't. It decides whether a post's record gets `link`, `pin` and
   * `info` at all.
   */
  link?: string;
  /**
   * Tags that go to the app as they are. "vertical_video" also changes the names of the video's
   * files.
   */
  info?: string[];
  /**
   * Sent as 1 or 0, unlike `isPinned`, which is sent as true or false.
   */
  isStarred?: boolean;
  /**
   * Has an effect only together with `link`, so setting it on an article would change nothing in
   * the answer.
   */
  isPinned?: boolean;
  /** Days since the last change. */
  age: number;
  /** An article's paragraphs. */
  text?: Words[];
}

/** `clip` is the number of the exercise that the video shows, followed by "f" if a woman shows it. */
function video(
  id: number,
  clip: string,
  title: Words,
  info: string[],
  more: Partial<HomePost> = {},
): HomePost {
  // Clip "73f" with the tag "vertical_video" gives `p/73f_v.jpg` and `p/73f_v.mp4`; without the
  // tag it would be `p/73f.jpg` and `p/73f.mp4`.
  const name = `p/${clip}${info.includes('vertical_video') ? '_v' : ''}`;
  // The id doubles as the age, so video 7 was changed seven days ago. `more` comes last so that it
  // can replace these values, as videos 3 and 4 do with their `type`.
  return { id, type: 'Video', title, thumb: `${name}.jpg`, link: `${name}.mp4`, info, age: id, ...more };
}

/** Each video is made for one kind of Arabic: "ar_eg" or "ar_sa" in its `info`. */
export const HOME_POSTS: readonly HomePost[] = [
  video(1, '72f', ['Start here', 'البداية من هنا'], ['ar_eg'], { isPinned: true }),
  video(2, '76', ['Your first week', 'أسبوعك الأول'], ['ar_sa'], { isPinned: true }),
  video(3, '86f', ['How Trivona works', 'تريفونا بتشتغل إزاي', 'كيف تعمل تريفونا'], ['ar_eg'], {
    type: 'ActivationVideo',
  }),
  video(4, '86', ['How Trivona works', 'كيف تعمل تريفونا'], ['ar_sa'], { type: 'ActivationVideo' }),
  video(
    5,
    '73f',
    ['A squat without knee pain', 'سكوات من غير وجع ركبة', 'سكوات دون ألم في الركبة'],
    ['ar_eg', 'vertical_video'],
  ),
  video(6, '71', ['Warm up in three minutes', 'الإحماء في ثلاث دقائق'], ['ar_sa', 'vertical_video']),
  video(7, '99f', ['Stretch after work', 'إطالة بعد الشغل', 'إطالة بعد العمل'], ['ar_eg']),
  {
    id: 11,
    type: 'Article',
    title: ['Sleep makes you stronger', 'النوم يزيد قوتك'],
    thumb: 'posts/sleep.jpg',
    isStarred: true,
    age: 2,
    text: [
      [
        'Muscles grow while you rest. Seven to eight hours a night are part of the program, not a reward for it.',
        'العضلات تنمو وقت الراحة. من سبع إلى ثماني ساعات نوم كل ليلة جزء من البرنامج وليست مكافأة عليه.',
      ],
      [
        'Go to bed at the same time every day, keep the room dark and put the phone away half an hour before.',
        'نم في الموعد نفسه كل يوم، واجعل الغرفة مظلمة، واترك الهاتف قبل النوم بنصف ساعة.',
      ],
    ],
  },
  {
    id: 12,
    type: 'Article',
    title: ['Protein on a small budget', 'البروتين بميزانية بسيطة'],
    thumb: 'm/9003.jpg',
    age: 5,
    text: [
      [
        'Beans, lentils and eggs give as much protein as meat, for a fraction of the price.',
        'الفول والعدس والبيض يعطونك بروتينًا مثل اللحوم بجزء صغير من سعرها.',
      ],
      [
        'Eat beans together with bread or rice: one has what the other lacks.',
        'كل الفول أو العدس مع الخبز أو الأرز، فكل منهما يكمل الآخر.',
      ],
    ],
  },
  {
    id: 13,
    type: 'Article',
    title: ['How much water do you need?', 'كم تحتاج من الماء؟'],
    thumb: 'posts/water.jpg',
    age: 9,
    text: [
      [
        'Eight cups are a good start. Add one for every half hour of training, and one more on hot days.',
        'ثمانية أكواب بداية جيدة. أضف كوبًا لكل نصف ساعة تمرين، وكوبًا آخر في الأيام الحارة.',
      ],
    ],
  },
];

/**
 * Keeps the order of the list and doesn't sort by date. Dates are counted back from now, so the
 * article with age 5 is five days old whenever it is requested.
 */
export const createHomePosts = (language: Language): Post[] =>
  HOME_POSTS.map(({ id, type, title, thumb, link, info, isStarred, isPinned, age, text }) => ({
    id,
    type,
    title: say(title, language),
    summary: text ? say(text[0], language) : '',
    thumb,
    ...(link && { link, pin: Boolean(isPinned), info }),
    starred: isStarred ? 1 : 0,
    updatedAt: date().subtract(age, 'day').toISOString(),
  }));
