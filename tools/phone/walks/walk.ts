import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { test as base, expect } from '@playwright/test';
import { inArabicDigits, LANGUAGES } from '../../../e2e/app';
import { createStandIn } from '../../../service/frame/standIn';
import { type MemberOptions, startMember } from '../member';
import { type Name, type Phone, type PhoneOptions, startPhone } from '../phone';
import { PHONES } from '../phones';

/** The phone for a walk, and the member's language. */
export interface WalkOptions {
  kind: Required<Pick<PhoneOptions, 'platform' | 'width' | 'height' | 'insets'>>;
  language: 'eg' | 'en';
}

type Say = (key: string) => string;

/** The texts of a language. If a text has forms for men and women, add ".female" to its key: the member is a woman. */
export const textsOf = (language: WalkOptions['language']): Say => LANGUAGES[language === 'eg' ? 0 : 1].say;

/** Any address will do: nothing leaves this process. */
const SERVICE = 'http://localhost';

/** Each walk has a service of its own, within its process. */
function createService() {
  const service = createStandIn();
  // In Egypt the first start is in Egyptian Arabic.
  service.settings.ipcountry = 'EG';
  async function ask<Answer>(path: string, body?: object): Promise<Answer> {
    const headers = {
      Authorization: `Bearer ${service.tokenOf('member')}`,
      'Content-Type': 'application/json',
    };
    const method = body ? 'POST' : 'GET';
    const answer = await service.fetch(SERVICE + path, { method, headers, body: JSON.stringify(body) });
    return answer.json();
  }
  return {
    handle: service.handle,
    log: service.log,
    /** Sends a request as the sample member. */
    ask,
    /** The service's value of a metric for the sample member, today. */
    async metric(name: string) {
      const path = '/metric/getCurrentMetricsValues';
      const values = await ask<Record<string, { value: number }>>(path, { metrics: [name] });
      return values[name].value;
    },
  };
}

function bundleFor(platform = 'android'): string {
  const folder = join('dist/phones/_expo/static/js', platform);
  const file = existsSync(folder) && readdirSync(folder).find((name) => name.endsWith('.js'));
  if (!file) throw new Error(`There is no bundle in ${folder}: "npm test -- phones" builds it.`);
  return join(folder, file);
}

export function isThere(phone: Phone, name: Name): boolean {
  try {
    return Boolean(phone.find(name));
  } catch {
    return false;
  }
}

export const waitUntilGone = (phone: Phone, name: Name) => phone.waitFor(() => !isThere(phone, name));

/**
 * Opens and closes the coach's tip, which covers what is at the lower edge. Once read, it doesn't come again that day.
 */
export async function closeTip(phone: Phone, say: Say): Promise<void> {
  const more = say('tooltip.bubble.more.information.text.female');
  const title = say('tooltip.bubble.today.advice.text');
  // After a moment, only the coach's face is left of the tip.
  const tip = [more, title].find((name) => isThere(phone, name));
  if (!tip) return;
  await phone.tap(tip);
  await phone.waitFor(title);
  // A touch right after opening would count as the second half of a double tap.
  await phone.pause(450);
  await phone.tap(title);
  await waitUntilGone(phone, title);
}

interface Walk {
  service: ReturnType<typeof createService>;
  say: Say;
  /** Replaces the digits of a text with those that the member reads. */
  digits(text: string): string;
  /** The first start of a new user. */
  startNew(options?: Partial<PhoneOptions>): Promise<Phone>;
  /** Starts as the signed-in sample member, and waits for the home. */
  startMember(options?: Partial<MemberOptions>): Promise<Phone>;
  /** Ends the app and starts it again with what is stored on the phone. */
  restart(phone: Phone): Promise<Phone>;
}

/** A walk also fails if the app's code throws or logs an error. A failed walk saves a picture of the screen. */
export const test = base.extend<WalkOptions & { walk: Walk }>({
  kind: [PHONES.android, { option: true }],
  language: ['eg', { option: true }],
  walk: async ({ kind, language }, use, info) => {
    const phones: Phone[] = [];
    const service = createService();
    const options = { ...kind, bundle: bundleFor(kind.platform), fetch: service.handle };
    const watch = (phone: Phone) => {
      phones.push(phone);
      return phone;
    };
    await use({
      service,
      say: textsOf(language),
      digits: (text) => (language === 'eg' ? inArabicDigits(text) : text),
      startNew: async (more) => watch(await startPhone({ ...options, ...more })),
      async startMember(more) {
        const phone = watch(await startMember({ ...options, language, ...more }));
        await phone.waitFor('todayWorkout');
        return phone;
      },
      async restart(phone) {
        // An app goes to the background before its user ends it.
        phone.setState('background');
        await phone.rest();
        return watch(await phone.restart());
      },
    });
    if (info.status !== info.expectedStatus) await attachPicture(phones.at(-1), 'shown');
    for (const phone of phones) phone.end();
    expect(phones.flatMap(({ problems }) => problems)).toEqual([]);
  },
});

export async function attachPicture(phone: Phone | undefined, name: string): Promise<void> {
  const path = test.info().outputPath(`${name}.png`);
  await phone?.savePicture(path);
  test.info().attachments.push({ name, path, contentType: 'image/png' });
}
