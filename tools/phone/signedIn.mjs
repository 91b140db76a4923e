// A member's phone, signed in at the stand-in service, for walks through the app.
import { startPhone } from './start.mjs';

/** @param {import('./member').MemberOptions} options */
export async function startMember({
  service = 'http://localhost:4010',
  sample = 'member',
  id = 200,
  gender = 'female',
  language = 'eg',
  info = {},
  fetch: ask = fetch,
  ...options
}) {
  const send = (method, path, body) =>
    ask(
      new Request(service + path, {
        method,
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify(body),
      }),
    );
  // The reset has to come first: its answer holds the token that the user request below and the
  // stored session are built with.
  const { token } = await (await send('POST', '/control/reset', { sample })).json();
  await send('PATCH', '/control/settings', { ipcountry: 'EG' });
  await send('PATCH', `/api/user/info?access_token=${token}`, {
    info: { nut_tour_done: true, isWorkoutTooltipsFinished: true, hear_aboutus: true, ...info },
  });
  // The app starts from this stored state. The language is kept twice, by name and by number, so
  // `eg` is stored with 2. A language that isn't in the table gives undefined, which
  // `JSON.stringify` leaves out.
  const root = {
    appLang: language,
    selectedLanguage: { ar: 1, eg: 2, en: 3 }[language],
    alreadySelectedLanguage: true,
    user: { id, info: { gender, finish_wizard: true } },
    '@user': id,
  };
  // `options` is spread last, so a caller's `stored` or `secure` replaces the whole object here,
  // session included, and isn't merged with it.
  return startPhone({
    service,
    fetch: ask,
    serviceOfBundle: 'http://localhost:4010',
    isRTL: language !== 'en',
    stored: { root: JSON.stringify(root) },
    secure: { session: JSON.stringify({ userId: id, ac: token }) },
    ...options,
  });
}
