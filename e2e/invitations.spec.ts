/*
 * Checks in every language that the invite button puts the invitation on the clipboard and tells
 * the member so.
 */
import { expect } from '@playwright/test';
import { test } from './accessible';
import { LANGUAGES, openByLink, resetService, startSignedIn } from './app';

// Without these, the browser could refuse to let the test read the clipboard, or ask the user
// first.
test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

for (const language of LANGUAGES) {
  const { name, say } = language;
  test(`a member copies an invitation where the browser can't share (${name})`, async ({ page, request }) => {
    await startSignedIn(page, language, await resetService(request));
    await openByLink(request, 'Invitation');
    await expect(page.getByText(say('Profile.Invitation.newFriend'))).toHaveCount(2);
    await page.getByRole('button', { name: say('Profile.Invitation.buttons.invite') }).tap();
    await expect(page.getByText(say('Profile.Invitation.copied.female'))).toBeVisible();
    const message = say('Profile.Invitation.invitationMessageTrivonaPlus');
    expect(await page.evaluate(() => navigator.clipboard.readText())).toContain(message);
  });
}
