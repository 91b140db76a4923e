/*
 * Holds the texts about food that `pages.ts` turns into HTML. The import is for types alone and
 * vanishes at run time, so the two files do not load each other in a circle.
 */
import type { Page } from './pages';

export const SUPPLEMENTS: Page = {
  title: ['Before you take supplements', 'قبل المكملات الغذائية'],
  text: [
    [
      'Supplements add to your meals and never replace them. Follow the dose on the package.',
      'المكملات تضيف إلى وجباتك ولا تحل محلها. التزم بالجرعة المكتوبة على العبوة.',
    ],
    [
      'Ask your doctor first if you take medicine, are pregnant or have a condition.',
      'استشر طبيبك أولًا إن كنت تتناول دواءً، أو في حالة الحمل أو المرض.',
    ],
  ],
};

/**
 * The first, English half of each pair stays empty, because `findArticle` and `listArticles` write
 * these articles in Arabic. Each further argument becomes a paragraph.
 */
const inArabic = (title: string, ...text: string[]): Page => ({
  title: ['', title],
  text: text.map((words) => ['', words]),
});

/** By their numbers in the help centre. */
export const ARTICLES: Record<number, Page> = {
  6324164: inArabic(
    'توقيت الوجبات',
    'تناول وجبة خفيفة قبل التمرين بساعة إلى ساعتين، ووجبة فيها بروتين بعده بساعتين على الأكثر.',
    'الأهم من التوقيت هو مجموع ما تأكله في اليوم.',
  ),
  3316627: inArabic(
    'حساب جرامات الأكل باليد',
    'قبضة اليد تساوي كوبًا تقريبًا من الأرز أو المكرونة.',
    'كف اليد بلا أصابع يساوي نحو ١٠٠ جرام من اللحم أو الدجاج أو السمك.',
  ),
  4807871: inArabic(
    'أضرار الوجبات السريعة',
    'سعراتها كثيرة وأليافها قليلة، فتجوع بعدها بسرعة.',
    'كثرة الملح فيها تحبس الماء في الجسم، فيزيد وزنك في اليوم التالي.',
  ),
};
