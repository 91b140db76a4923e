import { type Call, type Routes, refuse } from '../app';
import type { Language } from '../words';
import { findMedia } from './media';
import { findArticle, findPage, listArticles } from './pages';
import { answerMedia } from './ranges';
import { findUpload } from './uploads';

/** "/cdn//assets/a%20(1).mp3" and "/cdn/assets/a (1).mp3" are the same file. */
function pathOf(address: string): string {
  const { pathname } = new URL(address);
  try {
    return decodeURIComponent(pathname).replace(/^\/cdn\/+/, '');
  } catch {
    return '';
  }
}

/** Browsers don't send the app's `lang` header. There the address or `accept-language` decides. */
const pageLanguage = (c: Call): Language =>
  /^en/i.test(c.req.query('lang') ?? c.req.header('lang') ?? c.req.header('accept-language') ?? '')
    ? 'en'
    : 'ar';

/** The content host with its pictures, videos and sounds, and the pages of the service's site. */
export const contentRoutes: Routes = (app, context) => {
  app.get('/cdn/*', async (c) => {
    const path = pathOf(c.req.url);
    const media = findUpload(context.world, path) ?? (await findMedia(path));
    return media ? answerMedia(media, c.req.header('range')) : refuse(c, 404, 'not_found');
  });

  for (const path of [
    '/',
    '/faq',
    '/schedule',
    '/supplements',
    '/quick-workouts',
    '/termsandconditions',
    '/privacy',
    '/post/:id',
  ])
    app.get(path, (c) => {
      const page = findPage(c.req.path.slice(1), pageLanguage(c));
      return page ? c.html(page) : c.text('Not found', 404);
    });

  app.get('/ar/articles', (c) => c.html(listArticles()));
  app.get('/ar/articles/:name', (c) => {
    const page = findArticle(c.req.param('name'));
    return page ? c.html(page) : c.text('Not found', 404);
  });
};
