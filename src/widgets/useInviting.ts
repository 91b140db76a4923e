import { useState } from 'react';
import { shareInvitation } from '../platform/shareInvitation';
import { useSecondTap } from '../ui/windows/useSecondTap';

const SUBJECT = 'Trivona App Invitation';

export interface InvitationText {
  message: string;
  address?: string | null;
}

/** Shares what `write` gives. What can't be written or sent is no matter for a message: the user is still there. */
export function useInviting(write: () => Promise<InvitationText>, onShared?: () => void) {
  const [isCopied, setCopied] = useState(false);
  const [taps, setTaps] = useState(0);
  // Each would open a sheet of its own.
  const isSecondTap = useSecondTap(taps);
  const invite = async () => {
    try {
      const { message, address } = await write();
      const outcome = await shareInvitation(message, SUBJECT, address);
      if (outcome === 'dismissed') return;
      onShared?.();
      if (outcome === 'copied') setCopied(true);
    } catch {}
  };
  const start = () => {
    if (isSecondTap()) return;
    setTaps(taps + 1);
    void invite();
  };
  return { invite: start, isCopied, endCopied: () => setCopied(false) };
}
