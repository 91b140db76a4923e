import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { test as base, expect } from '@playwright/test';
import { inArabicDigits, LANGUAGES } from '../../../e2e/app';
import { createStandIn } from '../../../service/frame/standIn';
import { type MemberOptions, startMember } from '../member';
import { type Name, type Phone, type PhoneOptions, startPhone } from '../phone';
import { PHONES } from '../phones';

/** The phone that a walk is taken on, and what its member reads. */
export interface WalkOptions {
  kind: Required<Pick<PhoneOptions, 'platform' | 'width' | 'height' | 'insets'>>;
  language: 'eg' | 'en';
}

type Say = (key: string) => string;

/** The texts of a language. Where a text differs by who reads it, add ".female" to its key: the member is a woman. */
export const textsOf = (language: WalkOptions['language']): Say => LANGUAGES[language === 'eg' ? 0 : 1].say;

/** Any address will do: nothing leaves this process. */
const SERVICE = 'http://localhost';

/** One service for each walk, within its own process. */
function createService() {
  const service = createStandIn();
  // The first start speaks as people do there.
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
    /** What it knows of the member. */
    ask,
    /** What it has counted for her today. */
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

/** The coach's tip lies over what is at the lower edge. Read, it is gone for the day. */
export async function closeTip(phone: Phone, say: Say): Promise<void> {
  const more = say('tooltip.bubble.more.information.text.female');
  const title = say('tooltip.bubble.today.advice.text');
  // After a moment only his face is left.
  const tip = [more, title].find((name) => isThere(phone, name));
  if (!tip) return;
  await phone.tap(tip);
  await phone.waitFor(title);
  // A touch right after it has opened would be the second half of a double tap.
  await phone.pause(450);
  await phone.tap(title);
  await waitUntilGone(phone, title);
}

interface Walk {
  service: ReturnType<typeof createService>;
  say: Say;
  /** Digits as the member reads them. */
  digits(text: string): string;
  /** Somebody's first start. */
  startNew(): Promise<Phone>;
  /** The sample member, at her home. */
  startMember(options?: Partial<MemberOptions>): Promise<Phone>;
  /** The app ends and starts again, with what the phone has kept. */
  restart(phone: Phone): Promise<Phone>;
}

/** A walk that also fails when the app's code does. What showed at a failure is saved as a picture. */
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
      startNew: async () => watch(await startPhone(options)),
      async startMember(more) {
        const phone = watch(await startMember({ ...options, language, ...more }));
        await phone.waitFor('todayWorkout');
        return phone;
      },
      async restart(phone) {
        // Whoever ends an app leaves it first.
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
