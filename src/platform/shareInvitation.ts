import { Share } from 'react-native';
import type { ShareInvitation } from './shareInvitation.types';

/** Android's share sheet has no separate field for an address. */
export const shareInvitation: ShareInvitation = async (message, subject, address) => {
  await Share.share({ message: address ? `${message}\n${address}` : message }, { subject });
  return 'shared';
};
