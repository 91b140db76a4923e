import { shareInvitation } from './shareInvitation';

/** Where the browser can share nothing, it keeps the text as a download. */
export async function shareText(message: string, subject: string): Promise<void> {
  if ('share' in navigator) {
    await shareInvitation(message, subject);
    return;
  }
  const href = URL.createObjectURL(new Blob([message], { type: 'text/plain' }));
  Object.assign(document.createElement('a'), { href, download: `${subject}.txt` }).click();
  URL.revokeObjectURL(href);
}
