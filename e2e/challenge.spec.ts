import { expect } from '@playwright/test';
import { test } from './accessible';
import {
  control,
  doubleTapIsOver,
  LANGUAGES,
  openByLink,
  resetService,
  SERVICE,
  skipMealTour,
  startSignedIn,
} from './app';

const TITLES = { rtl: 'أخف بثلاثة كيلو', ltr: 'Three kilos lighter' };

for (const language of LANGUAGES) {
  const { dir, say } = language;
  test(`a member joins a challenge, is welcomed and leaves it again (${dir})`, async ({ page, request }) => {
    const token = await resetService(request);
    await skipMealTour(request, token);
    await startSignedIn(page, language, token);
    await openByLink(request, 'Challenges');

    const button = (key: string) => page.getByRole('button', { name: say(key), exact: true });
    await page.getByText(TITLES[dir as keyof typeof TITLES]).tap();

    // After a failed attempt, the button still works.
    const join = button('challenges.letsJoin.female').first();
    await control(request, 'faults', { path: '/api/challenge/subscribe/*', status: 500, times: 1 });
    await join.tap();
    await button('popup.confirmation.ok').tap();
    await join.tap();
    const welcome = page.getByText(say('challenges.successTitle'), { exact: true });
    await expect(welcome).toBeVisible();
    await expect(join).toBeHidden();
    await expect(welcome).toBeHidden();

    await button('challenge.options.text').tap();
    await doubleTapIsOver(page);
    await button('challenges.leave.text').tap();
    await doubleTapIsOver(page);
    await button('challenges.leave.popup.confirm.text').tap();
    await expect(page.getByTestId('todayWorkout')).toBeVisible();
    const answer = await request.get(`${SERVICE}/api/challenge/active?access_token=${token}`);
    const { user_subscriptions } = await answer.json();
    expect(user_subscriptions).toContainEqual(expect.objectContaining({ group_id: 'c-2', status: 5 }));
  });
}
