// A member's phone, signed in at the stand-in service, for walks through the app.
import { type Phone, type PhoneOptions, startPhone } from './phone';

const LANGUAGES = { ar: 1, eg: 2, en: 3 };

export interface MemberOptions extends PhoneOptions {
  /** The sample person at the stand-in service, and that person's number. */
  sample?: string;
  id?: number;
  gender?: 'female' | 'male';
  language?: keyof typeof LANGUAGES;
  /** More fields of the member's profile. */
  info?: Record<string, unknown>;
  /** What the service is told to do, such as `features`. Whatever was told before the start is forgotten. */
  settings?: Record<string, unknown>;
}

export async function startMember({
  sample = 'member',
  id = 200,
  gender = 'female',
  language = 'eg',
  info = {},
  settings = {},
  ...options
}: MemberOptions): Promise<Phone> {
  const { service = 'http://localhost:4010', fetch: ask = fetch } = options;
  const send = async (method: string, path: string, body: object) => {
    const headers = { 'Content-Type': 'application/json' };
    const answer = await ask(new Request(service + path, { method, headers, body: JSON.stringify(body) }));
    if (!answer.ok) throw new Error(`${method} ${path}: ${answer.status}`);
    return answer.json();
  };
  const { token } = await send('POST', '/control/reset', { sample });
  await send('PATCH', '/control/settings', { ipcountry: 'EG', ...settings });
  await send('PATCH', `/api/user/info?access_token=${token}`, {
    info: { nut_tour_done: true, isWorkoutTooltipsFinished: true, hear_aboutus: true, ...info },
  });
  const root = {
    appLang: language,
    selectedLanguage: LANGUAGES[language],
    alreadySelectedLanguage: true,
    user: { id, info: { gender, finish_wizard: true } },
    '@user': id,
  };
  return startPhone({
    isRTL: language !== 'en',
    stored: { root: JSON.stringify(root) },
    secure: { session: JSON.stringify({ userId: id, ac: token }) },
    ...options,
  });
}
