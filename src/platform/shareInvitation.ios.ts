import { Share } from 'react-native';
import type { ShareInvitation } from './shareInvitation.types';

export const shareInvitation: ShareInvitation = async (message, subject, address) => {
  const { action } = await Share.share({ message, ...(address && { url: address }) }, { subject });
  return action === Share.dismissedAction ? 'dismissed' : 'shared';
};
