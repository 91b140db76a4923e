/** Offers a text, with an address that belongs to it, to whatever the user sends messages with. */
export type ShareInvitation = (
  message: string,
  subject: string,
  address?: string | null,
) => Promise<'shared' | 'copied' | 'dismissed'>;
