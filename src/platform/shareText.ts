import { shareInvitation } from './shareInvitation';

/** Opens the phone's share sheet with a text; settles when it closes, whether the user shared or not. */
export async function shareText(message: string, subject: string): Promise<void> {
  await shareInvitation(message, subject);
}
