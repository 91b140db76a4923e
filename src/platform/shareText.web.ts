import { shareInvitation } from './shareInvitation';

/** If the browser can't share, the text is downloaded as a file. */
export async function shareText(message: string, subject: string): Promise<void> {
  if ('share' in navigator) {
    await shareInvitation(message, subject);
    return;
  }
  const href = URL.createObjectURL(new Blob([message], { type: 'text/plain' }));
  Object.assign(document.createElement('a'), { href, download: `${subject}.txt` }).click();
  URL.revokeObjectURL(href);
}
