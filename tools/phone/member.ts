// A member's phone, signed in at the stand-in service, for walks through the app.
import { type Phone, type PhoneOptions, SERVICE, startPhone } from './phone';
import { type Person, signedIn } from './signedIn';

export interface MemberOptions extends PhoneOptions, Partial<Omit<Person, 'token'>> {
  /** The name of a sample account of the service. Any other one than "member" needs its `id`, too. */
  sample?: string;
  /** More fields of the member's profile. */
  info?: Record<string, unknown>;
  /**
   * Settings of the service, such as `features`. The whole service is reset first, with its data and all earlier
   * settings.
   */
  settings?: Record<string, unknown>;
}

export async function startMember({
  sample = 'member',
  id,
  gender,
  language = 'eg',
  info = {},
  settings = {},
  ...options
}: MemberOptions): Promise<Phone> {
  const { service = SERVICE, fetch: ask = fetch } = options;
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
  const { root, session } = signedIn({ id, gender, language, token });
  return startPhone({
    isRTL: language !== 'en',
    stored: { root: JSON.stringify(root) },
    secure: { session: JSON.stringify(session) },
    ...options,
  });
}
