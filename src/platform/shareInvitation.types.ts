/** Shares a text, and an address that belongs to it, through an app that the user chooses. */
export type ShareInvitation = (
  message: string,
  subject: string,
  address?: string,
) => Promise<'shared' | 'copied' | 'dismissed'>;
