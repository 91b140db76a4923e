import { resetStore } from '../store/testing';
import { contentOfLink, parseQueryStringToDictionary } from './linkContent';

const SITE = 'https://trivona.test';
const VIDEO = 'https://cdn.test/a.mp4';
const q = encodeURIComponent;

beforeEach(() => resetStore({ appState: { ac: 'T 1', user: { id: 1 } } }));

jest.mock('../api/settings', () => ({
  settings: {
    ...jest.requireActual('../api/settings').settings,
    site: 'https://trivona.test/',
    service: 'https://api.trivona.test',
  },
}));

test.each<[string, string[]?]>([
  // The service's own links
  [`trivonaapp://appaction?action=open&type=video&link=${q(VIDEO)}&title=T`, ['video', VIDEO, 'T', '']],
  [`trivonaapp://appaction?action=close&type=video&link=${q(VIDEO)}`, undefined],
  ['trivonaapp://appaction?action=open&link=Profile', undefined],
  ['trivonaapp://other?action=open&type=screen&link=Profile', undefined],
  [`${SITE}/app?action=open&type=screen&link=Profile`, ['screen', 'Profile', '', '']],
  ['https://www.trivona.test/app?action=open&type=screen&link=Profile', ['screen', 'Profile', '', '']],
  [
    `${SITE}/app?action=open&type=video&link=${q(`${VIDEO}?t=One&s=Two words`)}`,
    ['video', VIDEO, 'One', 'Two words'],
  ],
  [
    `${SITE}/app?action=open&type=article&link=why+rest%3F`,
    ['article', 'https://api.trivona.test/post/why%20rest%3F', '', ''],
  ],
  [
    `${SITE}/app?action=open&type=article&link=${q('https://else.test/a')}`,
    ['article', 'https://else.test/a', '', ''],
  ],
  [`${SITE}/app?action=open&type=nav&link=Tabbed%3BMore`, ['nav', 'Tabbed;More', '', '']],
  // The path form
  [`${SITE}/app/open/video/${VIDEO}`, ['video', VIDEO, '', '']],
  [`${SITE}/app/open/video/${VIDEO}?t=One+by+one`, ['video', VIDEO, 'One by one', '']],
  [`${SITE}/app/open/video/${VIDEO}?t=One%2Btwo%26s=Three`, ['video', VIDEO, 'One two', 'Three']],
  [`${SITE}/app/open/video/${VIDEO}?s=Alone`, ['video', VIDEO, '', '']],
  [`${SITE}/app/open/video/${VIDEO}?t=%E0%A4%A`, ['video', VIDEO, '', '']],
  [`${SITE}/app/open/article/%D8%A3`, ['article', 'https://api.trivona.test/post/%D8%A3']],
  [`${SITE}/app/open/screen/Workouts`, ['screen', 'Workouts']],
  [`${SITE}/app/close/screen/Workouts`, undefined],
  [`${SITE}/faq?a=1#end`, ['web_url', `${SITE}/faq?a=1#end`]],
  ...['invite/abc', 'getapp', 'x?disableexternal', 'x?GBReferral=1'].map((end): [string, undefined] => [
    `${SITE}/${end}`,
    undefined,
  ]),
  // Other sites
  ['https://trivona.test.evil.test/faq', undefined],
  ['https://evil.test/?x=https://trivona.test/faq', undefined],
  ['https://trivona.test@evil.test/faq', undefined],
  ['https://blog.trivona.test/faq', undefined],
  ['http://trivona.test/faq', undefined],
  ['not a link', undefined],
  // What a link must not open
  [`${SITE}/app?action=open&type=video&link=${q('file:///secret')}`, undefined],
  [`${SITE}/app?action=open&type=web_url&link=${q('javascript:alert(1)')}`, undefined],
  [`${SITE}/app?action=open&type=nav&link=ProfileDeletionConfirmation`, undefined],
  [`${SITE}/app?action=open&type=nav&link=Tabbed%3BElement`, undefined],
])('%s', (link, content) => {
  const found = contentOfLink(link);
  if (!content) return expect(found).toBeUndefined();
  const [type, address, title, summary] = content;
  return expect(found).toEqual({
    type,
    link: address,
    ...(type === 'web_url' && { signedIn: true }),
    ...(title !== undefined && { title, summary }),
  });
});

test('a caller chooses the forms that it reads', () => {
  const screen = { type: 'screen', link: 'Profile' };
  expect(contentOfLink(`${SITE}/app/open/screen/Profile`, ['path'])).toEqual(screen);
  expect(contentOfLink(`${SITE}/app?action=open&type=screen&link=Profile`, ['path'])).toBeUndefined();
  expect(contentOfLink(`${SITE}/faq`, ['path', 'query'])).toBeUndefined();
  expect(contentOfLink('https://blog.trivona.test/faq', ['page', 'pageOfSubDomain'])?.type).toBe('web_url');
  expect(contentOfLink('https://eviltrivona.test/faq', ['page', 'pageOfSubDomain'])).toBeUndefined();
});

test('a query text becomes a record', () => {
  expect(parseQueryStringToDictionary('?a=1+2&b=%D8%A3%2B&c&d=x=y')).toEqual({
    a: '1 2',
    b: 'أ+',
    c: '',
    d: 'x',
  });
});
