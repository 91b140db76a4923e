import { Share } from 'react-native';
import type { ShareInvitation } from './shareInvitation.types';

/** Android's sheet takes no address beside the text. */
export const shareInvitation: ShareInvitation = async (message, subject, address) => {
  await Share.share({ message: address ? `${message}\n${address}` : message }, { subject });
  return 'shared';
};
