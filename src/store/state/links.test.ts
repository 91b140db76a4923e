import { resetStore } from '../testing';
import { State } from '.';

jest.mock('../../api/settings', () => ({
  settings: {
    ...jest.requireActual('../../api/settings').settings,
    site: 'https://trivona.test/',
    service: 'https://trivona.test',
  },
}));

const SITE = 'https://trivona.test';

test.each([
  [`${SITE}/faq`, `${SITE}/faq?u=T%201`],
  [`${SITE}/faq?a=1#end`, `${SITE}/faq?a=1&u=T%201#end`],
  [`${SITE}/faq?u=theirs`, `${SITE}/faq?u=T%201`],
  ['https://blog.trivona.test/', 'https://blog.trivona.test/'],
  ['https://me@trivona.test/faq', 'https://me@trivona.test/faq'],
  ['http://trivona.test/faq', 'http://trivona.test/faq'],
  ['https://eviltrivona.test/faq', 'https://eviltrivona.test/faq'],
])('only pages of the service get the token: %s', (link, opened) => {
  const store = resetStore({ appState: { ac: 'T 1' } });
  const dynamicContent = { type: 'web_url', link, signedIn: true } as const;
  store.dispatch({ type: 'SET_DYNAMIC_CONTENT', dynamicContent });
  expect(State.getDynamicContent().link).toBe(opened);
  // The saved content never contains the token.
  expect(JSON.stringify(store.getState().appState.dynamicContent)).not.toContain('T%201');
});

test('the next user finds no content of the last one', () => {
  const store = resetStore({ appState: { ac: 'T', user: { id: 1 } } });
  store.dispatch({ type: 'SET_DYNAMIC_CONTENT', dynamicContent: { type: 'screen', link: 'Profile' } });
  store.dispatch({ type: 'Logout' });
  expect(State.getDynamicContent()).toEqual({});
});
