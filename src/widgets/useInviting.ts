import { useState } from 'react';
import { shareInvitation } from '../platform/shareInvitation';
import { useSecondTap } from '../ui/windows/useSecondTap';

const SUBJECT = 'Trivona App Invitation';

export interface InvitationText {
  message: string;
  address?: string;
}

/** Shares the invitation that `write` returns. A failure needs no message: the user can try again. */
export function useInviting(write: () => Promise<InvitationText>, onShared?: () => void) {
  const [isCopied, setCopied] = useState(false);
  const [taps, setTaps] = useState(0);
  // Each tap would open another share sheet.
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
