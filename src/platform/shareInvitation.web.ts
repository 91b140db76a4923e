import type { ShareInvitation } from './shareInvitation.types';

/** Without a share sheet, the text is copied to the clipboard. */
export const shareInvitation: ShareInvitation = async (message, subject, address) => {
  if (navigator.share) {
    await navigator.share({ text: message, title: subject, ...(address && { url: address }) });
    return 'shared';
  }
  await navigator.clipboard.writeText(address ? `${message}\n${address}` : message);
  return 'copied';
};
