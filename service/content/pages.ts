/*
 * Writes the pages of the service's site and of its help centre as HTML. `findPage` looks in
 * `PAGES` or among the home posts, `findArticle` and `listArticles` use `ARTICLES`, and all of
 * them end in `writePage`, which picks one language from each pair of words. An unknown page or
 * article gives undefined, so the caller decides how to answer.
 */
import { HOME_POSTS } from '../feeds/posts';
import { type Language, say, type Words } from '../words';
import { palette } from './drawing/palette';
import { ARTICLES, SUPPLEMENTS } from './foodPages';

/**
 * Each `Words` pair holds English first and Arabic second. `picture` is a path below /cdn/,
 * without a slash in front.
 */
export interface Page {
  title: Words;
  picture?: string;
  text: readonly Words[];
}

/**
 * The keys are the paths of the site, so renaming one changes its address.
 */
const PAGES: Record<string, Page> = {
  supplements: SUPPLEMENTS,
  /** The site's front page. */
  '': {
    title: ['Trivona', 'تريفونا'],
    text: [
      [
        'A coach in your pocket: workouts, meals and progress that fit your day.',
        'مدرب في جيبك: تمارين ووجبات وتقدم يناسب يومك.',
      ],
    ],
  },
  faq: {
    title: ['Questions and answers', 'الأسئلة الشائعة'],
    text: [
      [
        'How do I change my program? Open the workout settings and answer the questions again.',
        'كيف أغير برنامجي؟ افتح إعدادات التمرين وأجب عن الأسئلة من جديد.',
      ],
      [
        'Can I train without equipment? Yes, choose "No equipment" and every exercise fits your home.',
        'هل أتمرن بدون أدوات؟ نعم، اختر "بدون أدوات" وستناسب كل التمارين بيتك.',
      ],
      [
        'Can I replace a meal? Each meal has alternatives with the same energy.',
        'هل أستبدل وجبة؟ لكل وجبة بدائل بالسعرات نفسها.',
      ],
    ],
  },
  'quick-workouts': {
    title: ['Quick workouts', 'التمارين السريعة'],
    text: [
      [
        'A quick workout takes ten minutes and needs no program. Pick a card, look through the exercises and start.',
        'التمرين السريع يستغرق عشر دقائق ولا يحتاج إلى برنامج. اختر بطاقة، وتصفح التمارين، وابدأ.',
      ],
      [
        'A challenge lasts thirty days and grows a little every day.',
        'التحدي يستمر ثلاثين يومًا ويزيد قليلًا كل يوم.',
      ],
    ],
  },
  schedule: {
    title: ['Your workout schedule', 'جدول تمارينك'],
    text: [
      [
        'The workouts tab shows this week and the next one. Open a day, look through its exercises and start.',
        'يعرض تبويب التمارين هذا الأسبوع والأسبوع القادم. افتح يومًا، وتصفح تمارينه، وابدأ.',
      ],
      [
        'Rest days are not listed. When every workout of the week is done, you can go on to the next week.',
        'لا تظهر أيام الراحة في القائمة. عندما تنهي كل تمارين الأسبوع يمكنك الانتقال إلى الأسبوع التالي.',
      ],
    ],
  },
  termsandconditions: {
    title: ['Terms and conditions', 'الشروط والأحكام'],
    text: [
      [
        'This is the development service of Trivona: nothing here is a contract.',
        'هذه خدمة التطوير الخاصة بتريفونا، ولا يمثل ما فيها أي عقد.',
      ],
      ['Ask your doctor before you start a training program.', 'استشر طبيبك قبل أن تبدأ برنامجًا تدريبيًا.'],
    ],
  },
  privacy: {
    title: ['Privacy', 'الخصوصية'],
    text: [
      [
        'The development service keeps what you enter in memory and forgets it when it stops.',
        'تحتفظ خدمة التطوير بما تدخله في الذاكرة فقط وتنساه عندما تتوقف.',
      ],
    ],
  },
};

function articleOf(id: string): Page | undefined {
  // Compares as text, so the path must spell the number exactly: "07" does not find post 7.
  const post = HOME_POSTS.find((one) => String(one.id) === id);
  // A post without text has no page of its own and counts as not found.
  return post?.text && { title: post.title, picture: post.thumb, text: post.text };
}

/**
 * The words go in as HTML, which `listArticles` relies on for its links. `dir` turns the whole
 * layout around for Arabic, and without a picture the img element is left out.
 */
export function writePage({ title, picture, text }: Page, language: Language): string {
  const heading = say(title, language);
  return `<!doctype html>
<html lang="${language}" dir="${language === 'ar' ? 'rtl' : 'ltr'}">
<meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${heading}</title>
<style>
body { margin: 0 auto; max-width: 640px; font: 17px/1.7 Cairo, system-ui, sans-serif; color: ${palette.navy}; }
main { padding: 8px 20px 40px; } h1 { font-size: 26px; line-height: 1.3; color: ${palette.orange}; }
img { display: block; width: 100%; aspect-ratio: 4 / 3; object-fit: cover; }
</style>
${picture ? `<img src="/cdn/${picture}" alt="">` : ''}
<main><h1>${heading}</h1>${text.map((words) => `<p>${say(words, language)}</p>`).join('')}</main>
</html>`;
}

/** A page of the service's site: "" for the front page, a name of `PAGES`, or "post/" and an article's id. */
export function findPage(path: string, language: Language): string | undefined {
  // "post/" has five characters, so "post/12" looks for the article "12". Other paths have to
  // match a key of `PAGES` in full.
  const page = path.startsWith('post/') ? articleOf(path.slice(5)) : PAGES[path];
  return page && writePage(page, language);
}

/** `name` begins with the article's number; words may follow. The help centre is in Arabic only. */
export function findArticle(name: string): string | undefined {
  // `parseInt` stops at the first character that is no digit, so "3316627-words" finds 3316627. A
  // name that does not begin with a number gives NaN, which is no key, and so undefined.
  const page = ARTICLES[Number.parseInt(name, 10)];
  return page && writePage(page, 'ar');
}

/** The start page of the help centre, with links to all articles. */
export function listArticles(): string {
  // Keys that are whole numbers come in ascending order, not as written: 3316627 is listed first,
  // although 6324164 stands first in `ARTICLES`.
  const links = Object.entries(ARTICLES).map(([id, { title }]): Words => {
    const link = `<a href="/ar/articles/${id}">${say(title, 'ar')}</a>`;
    // A paragraph needs a pair, so the link fills both places; the page is written in Arabic.
    return [link, link];
  });
  return writePage({ title: ['Help', 'مركز المساعدة'], text: links }, 'ar');
}
